"""What each day of attendance gives: the calendar of every month, and the days logged in, in all and in a row."""
GOLD, DIAMOND = 1, 2
MONTHS, DAYS, LONGEST = 12, 28, 400
WEEK = [(GOLD, 1000), (201, 1), (GOLD, 2000), (202, 1), (GOLD, 3000), (203, 1), (204, 1)]
# On top.
BONUS = {14: (103, 1), 28: (104, 1)}
IN_ALL, IN_A_ROW = 1, 2


def calendar():
    for month in range(1, MONTHS + 1):
        for day in range(1, DAYS + 1):
            yield [month, day, *WEEK[(day - 1) % 7], *BONUS.get(day, (0, 0))]


def logins():
    for kind in (IN_ALL, IN_A_ROW):
        for count in range(1, LONGEST + 1):
            yield [kind, count, *((DIAMOND, 5) if count % 7 == 0 else (GOLD, 500))]


def tables():
    return {"DailyGiftTBL": list(calendar()), "AccumulateGiftTBL": list(logins())}
