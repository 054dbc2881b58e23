"""Made-up names, each piece spelt in Latin letters, Korean, Japanese and Chinese."""


def pieces(text):
    return [entry.split() for entry in text.split(",")]


GIVEN = pieces("""
    Arlo 아를로 アーロ 阿洛, Bram 브램 ブラム 布拉姆, Cato 카토 カトー 卡托, Dario 다리오 ダリオ 達里奧,
    Emil 에밀 エミル 埃米爾, Finn 핀 フィン 芬恩, Gus 거스 ガス 格斯, Hugo 휴고 ヒューゴ 雨果,
    Ivo 이보 イーヴォ 伊沃, Jonas 요나스 ヨナス 約納斯, Kai 카이 カイ 凱, Leon 레온 レオン 萊昂,
    Mateo 마테오 マテオ 馬特奧, Nico 니코 ニコ 尼科, Otto 오토 オットー 奧托, Pablo 파블로 パブロ 巴勃羅,
    Quinn 퀸 クイン 奎因, Rafa 라파 ラファ 拉法, Silas 사일러스 サイラス 塞拉斯, Theo 테오 テオ 西奧,
    Vito 비토 ヴィト 維托, Wes 웨스 ウェス 韋斯, Yuri 유리 ユーリ 尤里, Zane 제인 ゼイン 贊恩,
    Joon 준 ジュン 俊, Ren 렌 レン 蓮, Tomas 토마스 トマス 托馬斯, Milo 마일로 マイロ 米洛,
    Dante 단테 ダンテ 但丁, Eli 일라이 イーライ 伊萊, Bruno 브루노 ブルーノ 布魯諾, Remy 레미 レミ 雷米""")

# A family name is made of one of these and one of the endings below.
HEADS = pieces("""
    Al 알 アル 阿爾, Bren 브렌 ブレン 布倫, Cor 코르 コル 科爾, Dal 달 ダル 達爾, Es 에스 エス 埃斯,
    Fen 펜 フェン 芬, Gar 가르 ガル 加爾, Hal 할 ハル 哈爾, Is 이스 イス 伊斯, Jor 조르 ジョル 喬爾,
    Kes 케스 ケス 凱斯, Lun 룬 ルン 倫, Mor 모르 モル 莫爾, Nor 노르 ノル 諾爾, Os 오스 オス 奧斯,
    Pel 펠 ペル 佩爾, Ran 란 ラン 蘭, Sol 솔 ソル 索爾, Tar 타르 タル 塔爾, Ven 벤 ヴェン 文""")
TAILS = pieces("""
    wick 윅 ウィック 威克, dero 데로 デロ 德羅, by 비 ビー 比, vane 베인 ヴェイン 韋恩, moto 모토 モト 莫托,
    tano 타노 タノ 塔諾, dale 데일 デール 戴爾, kin 킨 キン 金, zar 자르 ザール 薩爾, mont 몬트 モント 蒙特,
    vik 빅 ヴィク 維克, quez 케스 ケス 克斯, field 필드 フィールド 菲爾德, nara 나라 ナラ 納拉, ley 리 リー 利""")


def in_table_order(latin, korean, japanese, chinese):
    return [korean, latin, latin, japanese, chinese]


def draw(rng):
    """Yields names whose family name is always a new one: the name on the card, then the full, the first and the last name."""
    families = [[a + b for a, b in zip(head, tail)] for head in HEADS for tail in TAILS]
    rng.shuffle(families)
    for family in families:
        given = rng.choice(GIVEN)
        short = [f"{given[0][0]}. {family[0]}", *family[1:]]
        full = [first + gap + last for first, gap, last in zip(given, "  ・·", family)]
        yield [in_table_order(*form) for form in (short, full, given, family)]


def family_names():
    """All family names that `draw` can give, in Latin letters."""
    return [head[0] + tail[0] for head in HEADS for tail in TAILS]
