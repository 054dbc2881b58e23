#pragma once

GAME_ENUM(SeasonSeries, int, None = -1, PennantRace, PennantResult, PostSeason_C, PostSeason_B, PostSeason_A,
          PostSeason_S, SeriesResult, SeasonResult, SeasonEnd)
