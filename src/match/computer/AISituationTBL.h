#pragma once

#include "app/tables/Table.h"
#include "match/running/RunningTypes.h"

/// Whether the team for which the computer decides is level, ahead or behind.
GAME_ENUM(AIScoreType, int, Any = -1, Draw = 0, Lead, Chase)

/// Stands for any value in the conditions of the computer's rules.
constexpr int kAnyValue = -1;
inline bool IsAnyOr(int wanted, int value) { return wanted == kAnyValue || wanted == value; }

struct AISituationData {
  /// Checks all conditions except the size of the lead.
  bool Matches(BaseRunnerState bases, int outs, int balls, int strikes, AIScoreType score) const;

  int id;
  int mode;
  BaseRunnerState runnerState;
  int outCount, strikeCount, ballCount;
  AIScoreType scoreType;
  /// The lowest and the highest lead: the score of the team that decides, minus the opponent's.
  int scoreUnitMin, scoreUnitMax;
};

/// Numbered game situations, to which the computer's rules refer.
class AISituationTBL : public ListTable<AISituationTBL, AISituationData> {
 public:
  using ScoreType = AIScoreType;

  static ScoreType ScoreTypeOf(int scoreUnit) {
    return scoreUnit == 0 ? ScoreType::Draw : scoreUnit > 0 ? ScoreType::Lead : ScoreType::Chase;
  }
  static const AISituationData* GetData(int id) { return FindRow(&AISituationData::id, id); }
  /// Finds the first situation that fits. If both bounds of the lead are -1, any lead fits.
  static const AISituationData* GetData(BaseRunnerState baseState, int outCount, int ballCount, int strikeCount,
                                        ScoreType scoreType, int scoreUnit);

 private:
  AISituationData ReadRow(const Row& row) override;
};
