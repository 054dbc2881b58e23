#pragma once

#include "app/tables/Table.h"
#include "match/presentation/audio/SoundTypes.h"

GAME_ENUM(CheerSituationType, int, isAwayTeamInRunner = 1, buildUp, awayTeamIsAtBat, scoringRunner, takeTheLead,
          scoringRunnerAndTakeTheLead, awaySoringRunner, changeInningOrSubstutions, homeTeamIsAtBat, max)

struct CheerSoundTypeData {
  CheerSituationType situationType{};
  CheerSoundType playIndex{};
};

/// Which chants suit which situation; a chant that is listed twice is twice as likely.
class CheerSoundTypeTBL : public ListTable<CheerSoundTypeTBL, CheerSoundTypeData> {
 public:
  static const CheerSoundTypeData* GetData(CheerSoundType soundID) {
    return FindRow(&CheerSoundTypeData::playIndex, soundID);
  }

 private:
  CheerSoundTypeData ReadRow(const Row& row) override;
};
