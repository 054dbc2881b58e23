"""What each day of attendance gives: the calendar of every month, the days logged in, and two events."""
GOLD, DIAMOND = 1, 2
MONTHS, DAYS, LONGEST = 12, 28, 400
WEEK = [(GOLD, 1000), (201, 1), (GOLD, 2000), (202, 1), (GOLD, 3000), (203, 1), (204, 1)]
# Gifts that a day brings in addition.
BONUS = {14: (103, 1), 28: (104, 1)}
IN_ALL, IN_A_ROW = 1, 2
# For each event: its text, the gold of each day, the days that ask for an advert, and the items that some days add.
WEEKLY, PERIOD = 1, 2
EVENTS = {WEEKLY: (828061, [1000, 1500, 2000, 2500, 3000, 4000, 5000], {3, 6}, {}),
          PERIOD: (828062, [1000, 1000, 1500, 1500, 2000, 2000, 2500, 2500, 3000, 3000, 3500, 3500, 4000, 5000], {5, 10},
                   {2: (201, 1), 4: (202, 1), 7: (202, 1), 9: (201, 2), 11: (202, 1), 13: (202, 1)})}
EVENT_BONUS = [(102, 1), (DIAMOND, 20)]


def calendar():
    for month in range(1, MONTHS + 1):
        for day in range(1, DAYS + 1):
            yield [month, day, *WEEK[(day - 1) % 7], *BONUS.get(day, (0, 0))]


def logins():
    for kind in (IN_ALL, IN_A_ROW):
        for count in range(1, LONGEST + 1):
            yield [kind, count, *((DIAMOND, 5) if count % 7 == 0 else (GOLD, 500))]


def five(items):
    return [cell for item in (items + [(0, 0)] * 5)[:5] for cell in item]


def events():
    for kind, (title, gold, adverts, extras) in EVENTS.items():
        for day, amount in enumerate(gold, 1):
            gifts = [(GOLD, amount)] + ([extras[day]] if day in extras else [])
            yield [kind, day, int(day not in adverts), *five(gifts), title, *five(EVENT_BONUS * (day == len(gold)))]


def tables():
    return {"DailyGiftTBL": list(calendar()), "AccumulateGiftTBL": list(logins()), "EventGiftTBL": list(events())}
