"""The lineup that each club's manager would write, for the season and for the tutorial match."""
from clubs import CLUBS
from league import teams
from league.players import C, CP, DH, RP, SP

BENCH = 13
# The cells of a row of PlayerTBL that hold these values.
CLUB, POSITION, BATTING = 5, 12, 18


def batting_order(regulars):
    """The three best bats hit third to fifth, the two quickest of the rest lead off, the others follow by merit."""
    def bat(row):
        left, right, power, eye = row[BATTING:BATTING + 4]
        return left + right + 1.5 * power + eye

    def on_base(row):
        left, right, _, eye, speed = row[BATTING:BATTING + 5]
        return left + right + eye + 2 * speed

    best, *others = sorted(regulars, key=bat, reverse=True)
    heart, rest = [others[0], best, others[1]], others[2:]
    top = sorted(rest, key=on_base, reverse=True)[:2]
    return top + heart + [row for row in rest if row not in top]


class Lineup:
    def __init__(self, club, cards):
        squad = [row for row in cards if row[CLUB] == club.number and row[0] % 1000 < 100]
        batters = [row for row in squad if row[POSITION] < SP]
        self.club = club
        self.order = [(row[0], row[POSITION]) for row in batting_order(batters[:9])]
        self.bench = [row[0] for row in batters[9:]]
        pitchers = {job: [row[0] for row in squad if row[POSITION] == job] for job in (SP, RP, CP)}
        self.staff = [(player, job) for job, count in ((SP, 5), (RP, 5), (CP, 1)) for player in pitchers[job][:count]]

    def players_row(self, with_dh):
        order, bench = self.order, self.bench
        if not with_dh:
            # The ninth place in the order stays empty for the pitcher.
            bench = [player for player, position in order if position == DH] + bench[:-1]
            order = [place for place in order if place[1] != DH] + [(0, DH)]
        return [teams.team_id(self.club), self.club.number, self.club.code, *(cell for place in order for cell in place),
                *bench, *(player for player, _ in self.staff)]

    def season_row(self, with_dh):
        play_style, coaches, badge_bonuses = self.club.number % 4 + 1, [900001, 900002, 900003], [0, 0]
        return [*self.players_row(with_dh), play_style, *coaches, *badge_bonuses]

    def tutorial_rows(self):
        batters = self.order + [(player, BENCH) for player in self.bench[:5]]
        return [[self.club.number, player, number, position, number, position]
                for group in (batters, self.staff) for number, (player, position) in enumerate(group, 1)]


def first_team_rows(club, cards):
    """What a new user gets. The numbers are places in the club's squad; the designated hitter bats ninth."""
    position = {row[0] % 1000: row[POSITION] for row in cards if row[0] // 1000 == club.number}
    batters, pitchers = [7, 3, 8, 2, 4, 6, 5, 1, *range(9, 15)], [*range(16, 26), 28]
    for group in (batters, pitchers):
        for order, place in enumerate(group, 1):
            without_dh = order + (group is batters and order >= 9)
            yield [club.number, club.number * 1000 + place, order, position[place], without_dh, position[place], 1]


def tables(cards):
    lineups = [Lineup(club, cards) for club in CLUBS]
    return {
        "SeasonTeamLineupTBL": [lineup.season_row(True) for lineup in lineups],
        "SeasonTeamLineupNoneDhTBL": [lineup.season_row(False) for lineup in lineups],
        "ChallengeTeamLineupTBL": [lineup.players_row(True) for lineup in lineups],
        "ChallengeTeamLineupNoneDHTBL": [lineup.players_row(False) for lineup in lineups],
        "TeamCreatePlayerDefaultTBL": [row for club in CLUBS for row in first_team_rows(club, cards)],
        "TutorialInGameLineupTBL": [row for lineup in lineups for row in lineup.tutorial_rows()],
        # In the tutorial each club plays the next one, in the ninth inning.
        "TutorialInGameTBL": [[club.number, club.number % len(CLUBS) + 1, 1, 2, 9, 0, 0, 0, 1, 0, 0, 0, 0, 0, 2, 2] for club in CLUBS],
        "TutorialInGamePlayerStatTBL": [[side, held, *[stat] * 14] for side, stat in ((1, 1), (2, 130)) for held in range(DH, BENCH + 1)],
        # The reserve's first pitcher is the best in the league, so that the exchange in the tutorial pays off.
        "TutorialRosterLineupTBL": [[1, *row[1:]] for row in lineups[0].tutorial_rows()] +
                                   [[2, player, 0, 0, 0, 0] for player, _ in lineups[6].staff[:4] + lineups[6].order[:4]],
        "TutorialEnchantTBL": [[player, 0, 0] for player, _ in lineups[0].order[2:5]],
        # In the tutorial every player is fully fit for his own position, and fairly fit for the others.
        "TutorialInGamePlayerPositionTBL": [[side, held, *(100 if other == held else 60 for other in range(C, CP + 1))]
                                            for side in (1, 2) for held in range(BENCH + 1)],
    }
