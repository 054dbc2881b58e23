"""What a member and the club get for a check-in on each day of the year."""
import calendar

LEAP_YEAR = 2024
EXPERIENCE, GOLD = (5, 10), (1, 1000)


def tables():
    return {"ClubDailyGiftTBL": [[month, day, *EXPERIENCE, *GOLD] for month in range(1, 13)
                                 for day in range(1, calendar.monthrange(LEAP_YEAR, month)[1] + 1)]}
