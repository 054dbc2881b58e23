#pragma once

enum class E_DEF_ANIMATOR_TRIGGER : int;
enum class E_PARAMETER_DEFENDER : int;

/// How the side in the field feels about the half-inning just ended; a "lose point" is a run given up.
GAME_ENUM(INNING_END_EMOTION_TYPE, int, None, ON_WIN_LOSE_POINT_ZERO, ON_WIN_LOSE_POINT_SMALL_SMALL_LEAD,
          ON_WIN_LOSE_POINT_SMALL_BIG_LEAD, ON_WIN_LOSE_POINT_SMALL_LEAD_CHANGE, ON_WIN_LOSE_POINT_BIG,
          ON_LOSE_SMALL_LEAD_LOSE_POINT_ZERO, ON_LOSE_BIG_LEAD_LOSE_POINT_ZERO, ON_LOSE_LOSE_POINT,
          ON_FINAL_WIN_LOSE_POINT_ZERO, ON_FINAL_WIN_LOSE_POINT)

namespace Match::Utility {

/// A gesture of the pitcher; both values are 0 if he makes none.
struct PitcherGesture {
  int commonType = 0, commonDetailType = 0;
};

/// How a fielder leaves the field.
struct EndMotion {
  E_DEF_ANIMATOR_TRIGGER trigger;
  int type = 0;
};

/// The motion with which the pitcher leaves the field: he walks off like a fielder, or makes a gesture. The trigger
/// that is not used has the last value of its enumeration.
struct PitcherEndMotion {
  E_DEF_ANIMATOR_TRIGGER defTrigger;
  int triggerType = 0;
  E_PARAMETER_DEFENDER PitcherSituationTrigger;
  int commonType = 0, commonDetailType = 0;
};

/// Returns how the side in the field feels; `inningScore` is the number of runs that it gave up in this half-inning.
INNING_END_EMOTION_TYPE GetInningEndEmotionType(int homeScore, int awayScore, int inningScore, bool isHomeTeam,
                                                int inning);
/// The pitcher's gesture after a strikeout, and the motion with which he leaves the field.
PitcherGesture GetPSOMotionType(INNING_END_EMOTION_TYPE emotionType, int homeScore, int awayScore, bool isHomeTeam);
PitcherEndMotion GetPSOEndMotionType(INNING_END_EMOTION_TYPE emotionType);
EndMotion GetDEndMotionType(INNING_END_EMOTION_TYPE emotionType);
EndMotion Get1BEndMotionType(INNING_END_EMOTION_TYPE emotionType);

}  // namespace Match::Utility
