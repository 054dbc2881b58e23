#pragma once

#include "app/tables/Table.h"
#include "match/running/RunningTypes.h"

/// The deciding side is level, ahead or behind.
GAME_ENUM(AIScoreType, int, Any = -1, Draw = 0, Lead, Chase)

/// In the condition columns of the computer's rule lists.
constexpr int kAnyValue = -1;
inline bool IsAnyOr(int wanted, int value) { return wanted == kAnyValue || wanted == value; }

struct AISituationData {
  /// Everything but the size of the lead.
  bool Matches(BaseRunnerState bases, int outs, int balls, int strikes, AIScoreType score) const;

  int id;
  int mode;
  BaseRunnerState runnerState;
  int outCount, strikeCount, ballCount;
  AIScoreType scoreType;
  /// The deciding side's score less the opponent's.
  int scoreUnitMin, scoreUnitMax;
};

/// The numbered game situations that the computer's rules refer to.
class AISituationTBL : public ListTable<AISituationTBL, AISituationData> {
 public:
  using ScoreType = AIScoreType;

  static ScoreType ScoreTypeOf(int scoreUnit) {
    return scoreUnit == 0 ? ScoreType::Draw : scoreUnit > 0 ? ScoreType::Lead : ScoreType::Chase;
  }
  static const AISituationData* GetData(int id) { return FindRow(&AISituationData::id, id); }
  /// The first that fits; bounds of -1 and -1 take any lead.
  static const AISituationData* GetData(BaseRunnerState baseState, int outCount, int ballCount, int strikeCount,
                                        ScoreType scoreType, int scoreUnit);

 private:
  AISituationData ReadRow(const Row& row) override;
};
