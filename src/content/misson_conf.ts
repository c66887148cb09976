/** Chains of arcade stages: whom one meets, with whose help, and where. */
export class misson_conf {
  static readonly xml = `
<mession>
  <design comicType="0" gameMode="0">
    <stage fighter="zivex,fezo,vilax" assister="pozus" map="satex" />
    <stage fighter="vilax_xz,zivex,fezo" assister="duvux" map="senlin" />
    <stage fighter="siran,dusis,zidin" assister="fosox" map="louding" />
    <stage fighter="vilax_xz,didos,dagor" assister="basix" map="pubu" />
    <stage fighter="fadus" assister="fadus" map="gopul" attackRate="2" hpRate="2" />
    <stage fighter="zivex_xianren,vuvel,zirox" assister="lurur" map="wenquan" />
    <stage fighter="guful,falol" assister="babal" map="retit" attackRate="1.2" hpRate="1.2" />
    <stage fighter="dusel_s2" assister="babal" map="senlin" attackRate="1.5" hpRate="2" />
  </design>
  <design comicType="0" gameMode="1">
    <stage fighter="zivex,fezo,vilax" assister="pozus" map="satex" />
    <stage fighter="vilax_xz,zivex,fezo" assister="duvux" map="senlin" />
    <stage fighter="siran,dusis,zidin" assister="fosox" map="louding" />
    <stage fighter="vilax_xz,didos,dagor" assister="basix" map="pubu" />
    <stage fighter="fadus" assister="fadus" map="gopul" />
    <stage fighter="zivex_xianren,vuvel,zirox" assister="lurur" map="wenquan" />
    <stage fighter="guful,falol" assister="babal" map="retit" />
    <stage fighter="dusel_s2" assister="babal" map="senlin" />
  </design>
  <design comicType="1" gameMode="0">
    <stage fighter="zepes,pimux,ruvex" assister="pozus" map="satex" />
    <stage fighter="zivex,fezo,vilax_xz" assister="pozus" map="satex" />
    <stage fighter="ruvex_wanjie,fezo_shijie,folem" assister="lizux" map="mazir" />
    <stage fighter="pazil,zemux,nigon" assister="fitu" map="zoulang" />
    <stage fighter="ruvex_xuhua" assister="zepes" map="lapes" attackRate="1.5" hpRate="1.5" />
    <stage fighter="nigon_wanjie,folem_wanjie,zivus" assister="pazil" map="kurit" />
    <stage fighter="balox,poban" assister="vuves" map="galas" attackRate="1.2" hpRate="1.2" />
    <stage fighter="tuzal" assister="bemor" map="kurit" attackRate="1.5" hpRate="2" />
  </design>
  <design comicType="1" gameMode="1">
    <stage fighter="zivex,pimux,ruvex" assister="pozus" map="satex" />
    <stage fighter="zivex,fezo,vilax_xz" assister="pozus" map="satex" />
    <stage fighter="ruvex_wanjie,fezo_shijie,folem" assister="lizux" map="mazir" />
    <stage fighter="pazil,zemux,nigon" assister="fitu" map="zoulang" />
    <stage fighter="ruvex_xuhua" assister="zepes" map="lapes" />
    <stage fighter="nigon_wanjie,folem_wanjie,zivus" assister="pazil" map="kurit" />
    <stage fighter="balox,poban" assister="vuves" map="galas" />
    <stage fighter="tuzal" assister="bemor" map="kurit" />
  </design>
</mession>
`;
}
