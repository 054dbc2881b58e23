"""The white icons: `icon_NAME`, from the icon font or drawn here."""
from . import props
from .canvas import PLAIN, stamp
from .palette import WHITE

# Each word is NAME=GLYPH, or a single name if both are the same.
FROM_FONT = """
back=arrow-left home close check plus minus gear=settings more=dots-horizontal left=chevron-left right=chevron-right
up=chevron-up down=chevron-down arrow_up=arrow-up-bold arrow_down=arrow-down-bold arrow_left=arrow-left-bold
arrow_right=arrow-right-bold last=page-last swap=swap-horizontal refresh lock unlock=lock-open sort filter
search=magnify edit=pencil trash=delete info=information help=help-circle warning=alert clock timer=timer-sand
calendar=calendar-blank download exit=logout list=view-list grid=view-grid compare=scale-balance eye link=link-variant
play pause camera=video globe=earth wifi user=account users=account-multiple guest=incognito add_user=account-plus chat=message-text
star heart crown trophy medal=trophy-award shield flag fire bolt=flash gift ticket cards chart=chart-bar target
training=dumbbell run skill=auto-fix book=book-open-variant uniform=tshirt-crew glasses=sunglasses staff=tie
market=gavel tag versus=sword document=clipboard-text potential=flask upgrade=chevron-double-up
awaken=white-balance-sunny
notice=bullhorn event=cake-variant attendance=calendar-check special_shop=sale monster=ghost ad=movie exchange=autorenew
inventory=briefcase mail=email legend=crown scout=binoculars shop=cart team=account-multiple games=gamepad-variant
achievement=trophy-variant club=security friend=account-star mission=clipboard-check web=web star_shop=star-circle
mileage_shop=store roulette=chart-arc new_user=school monthly=calendar-clock premium=diamond chain_shop=link
mission_package=package-variant-closed limit_shop=alarm guide=lightbulb
"""


def ball(c):
    c.circle(0, 0, 42).fill()
    with c.erasing(), c.at(turn=25):
        c.circle(-58, 0, 40).stroke(WHITE, 6).circle(58, 0, 40).stroke(WHITE, 6)


def bat(c):
    with c.at(turn=45):
        c.path("M-10 -50 Q0 -62 10 -50 C10 -15 4 5 4 46 L-4 46 C-4 5 -10 -15 -10 -50 Z").fill().rect(-8, 45, 16, 8, 4).fill()


def glove(c):
    c.path("M-22 42 C-44 22 -48 -16 -34 -30 C-22 -46 0 -46 10 -40 Q34 -36 44 -12 C50 8 32 24 22 42 Z").fill()
    with c.erasing():
        c.path("M-31 -32 Q-31 -14 -25 -2 M-15 -42 Q-17 -24 -13 -10 M5 -42 Q0 -14 8 2 Q26 -2 41 -20 M-26 31 L26 31").stroke(WHITE, 3.5)
        c.path("M18 -37 L12 -4 M30 -29 L20 -7 M5 -28 L32 -16").stroke(WHITE, 2.5).arc(-2, 4, 16, 120, 250).stroke(WHITE, 3.5)


def cap(c):
    c.path("M-42 12 C-44 -40 26 -42 26 8 Z").fill().path("M-8 17 L26 13 Q46 16 48 28 Q18 30 -8 17 Z").fill()


def field(c):
    c.path("M0 42 L-46 -6 Q0 -72 46 -6 Z").fill()
    with c.erasing():
        c.regular(0, 8, 20, 4).stroke(WHITE, 6)


def capsule(c):
    c.circle(0, 0, 40).stroke(WHITE, 7).arc(0, 0, 40, 90, 270).fill().arc(0, 0, 26, 295, 345).stroke(WHITE, 6)


def shoe(c):
    c.path("M-42 -22 Q-26 -10 -14 -26 Q4 0 34 4 Q46 8 44 20 L-42 20 Z").fill()
    for x in (-34, -18, 16, 32):
        c.line((x, 20), (x, 28)).stroke(WHITE, 7)


def necklace(c):
    c.path("M-30 -36 C-36 0 -10 10 0 14 C10 10 36 0 30 -36").stroke(WHITE, 7).regular(0, 27, 17, 4).fill()


def guard(c):
    for top, half in ((-40, 26), (-12, 23), (16, 19)):
        c.rect(-half, top, 2 * half, 24, 9).fill()


def rosin(c):
    c.path("M-12 -20 C-52 10 -40 40 0 40 C40 40 52 10 12 -20 Z").fill().path("M-10 -26 L-20 -42 20 -42 10 -26 Z").fill()


def gum(c):
    c.circle(0, 0, 24).fill().path("M-20 0 L-45 -18 -45 18 Z M20 0 L45 -18 45 18 Z").fill()


def batting_glove(c):
    for x, top in ((-21, -22), (-7, -34), (7, -37), (21, -30)):
        c.line((x, 6), (x, top)).stroke(WHITE, 11)
    c.rect(-26.5, -4, 53, 30, 9).fill().line((20, 16), (38, 0)).stroke(WHITE, 11).rect(-22, 30, 42, 13, 3).fill()


DRAWN = [ball, bat, glove, cap, field, capsule, shoe, necklace, guard, rosin, gum, batting_glove]
ALIASES = {
    "Q_ICON_012": "icon_right", "ICON_008": "icon_lock", "ICON_011": "icon_unlock",
    "TM_ICON_001": "icon_glasses", "TM_ICON_002": "icon_batting_glove", "TM_ICON_003": "icon_guard",
    "TM_ICON_004": "icon_bat", "TM_ICON_005": "icon_rosin", "TM_ICON_006": "icon_glove", "TM_ICON_007": "icon_shoe",
    "TM_ICON_009": "icon_gum", "TM_ICON_010": "icon_necklace", "BTN_04_05": "switch_off", "BTN_05_05": "switch_on",
    "CASH_GOLD_001": "money_gold", "CASH_GOLD_002": "money_cash", "CASH_GOLD_003": "money_mileage", "MILEAGE": "money_mileage",
    "CASH_GOLD_004": "money_capsule",
    "E_ICON_001": "icon_exit", "E_ICON_002": "icon_event", "E_ICON_003": "icon_web",
}
MONEY = {
    "gold": props.coin, "cash": props.gem, "mileage": lambda c: props.token(c, "9B5CF6", "chevron-double-up"),
    "star": lambda c: props.token(c, "F59A23", "star"), "club": lambda c: props.token(c, "22B573", "shield"),
    "friend": lambda c: props.token(c, "F0568C", "heart"), "capsule": lambda c: props.token(c, "E0487A", "contrast-circle"),
}


def add_to(atlas):
    for entry in FROM_FONT.split():
        name, _, glyph = entry.partition("=")
        atlas.add(f"icon_{name}", 32).glyph(glyph or name, 16, 16, 31).fill()
    for draw in DRAWN:
        stamp(atlas.add(f"icon_{draw.__name__}", 32), draw)
    for name, draw in MONEY.items():
        stamp(atlas.add(f"money_{name}", 26), draw)
    for state, color in (("on", "22B573"), ("off", "566480")):
        c = atlas.add(f"ad_icon_{state}", 36, 28)
        c.box(6).fill(color).text("AD", 13, 14, 13, PLAIN).fill().regular(27, 14, 5, 3, 90).fill()
    for name, original in ALIASES.items():
        atlas.alias(name, original)
