/*
 * Reads the numbered situations and finds the one that fits the current bases, count and score.
 * `GetData` checks the size of the lead itself and leaves the rest to `Matches`.
 */
#include "match/computer/AISituationTBL.h"

TABLE(AISituationTBL)

bool AISituationData::Matches(BaseRunnerState bases, int outs, int balls, int strikes, AIScoreType score) const {
  // The parameters name balls before strikes, but the fields hold strikes first.
  return IsAnyOr(ToInt(scoreType), ToInt(score)) && IsAnyOr(ToInt(runnerState), ToInt(bases)) &&
         IsAnyOr(outCount, outs) && IsAnyOr(strikeCount, strikes) && IsAnyOr(ballCount, balls);
}

AISituationData AISituationTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Enum<BaseRunnerState>(2), row.Int(3),
          row.Int(4), row.Int(5), row.Enum<ScoreType>(6),       row.Int(7),
          row.Int(8)};
}

const AISituationData* AISituationTBL::GetData(BaseRunnerState baseState, int outCount, int ballCount, int strikeCount,
                                               ScoreType scoreType, int scoreUnit) {
  return FindRow([&](const AISituationData& row) {
    // A single -1 is an ordinary bound: -1 and 3 accept leads from -1 to 3.
    bool anyLead = row.scoreUnitMin == kAnyValue && row.scoreUnitMax == kAnyValue;
    return (anyLead || (row.scoreUnitMin <= scoreUnit && scoreUnit <= row.scoreUnitMax)) &&
           row.Matches(baseState, outCount, ballCount, strikeCount, scoreType);
  });
}
