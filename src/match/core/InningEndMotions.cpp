#include "match/core/InningEndMotions.h"

#include "league/MatchTypes.h"
#include "match/actors/AnimatorNames.h"
#include "match/fielding/tables/AIDefenseConstTBL.h"

namespace Match::Utility {
namespace {

using Motions = std::vector<int>;

/// The value of `PitcherGesture::commonType` if the pitcher makes a gesture; `commonDetailType` says which one.
constexpr int kGesture = 3;

/// The numbers of the motions with which a fielder may celebrate on his way off the field. Which of the lists is used
/// depends on how well the half-inning went.
struct Celebrations {
  Motions delighted, relieved, victorious;
};

struct Choice {
  int motion = 0;
  bool isSpecial = false;
};

int PickOne(const Motions& motions) { return AtOrEmpty(motions, Random::Int(0, Count(motions))); }

Choice Choose(INNING_END_EMOTION_TYPE emotion, const Celebrations& celebrations) {
  using enum INNING_END_EMOTION_TYPE;
  auto plain = [] { return Choice{PickOne({12, 13})}; };
  auto nowAndThen = [&](const Motions& special) {
    bool isSpecial = Random::Float(0, 1) < AIDefenseConstTBL::GetData(AIDefenseConstantsType::SPECIALMOTION_RATE);
    return isSpecial ? Choice{PickOne(special), true} : plain();
  };
  switch (emotion) {
    case None:
      return {};
    case ON_WIN_LOSE_POINT_ZERO:
    case ON_WIN_LOSE_POINT_SMALL_SMALL_LEAD:
      return nowAndThen(celebrations.delighted);
    case ON_WIN_LOSE_POINT_SMALL_BIG_LEAD:
    case ON_LOSE_SMALL_LEAD_LOSE_POINT_ZERO:
    case ON_FINAL_WIN_LOSE_POINT:
      return nowAndThen(celebrations.relieved);
    case ON_FINAL_WIN_LOSE_POINT_ZERO:
      return {PickOne(celebrations.victorious), true};
    default:
      return plain();
  }
}

}  // namespace

INNING_END_EMOTION_TYPE GetInningEndEmotionType(int homeScore, int awayScore, int inningScore, bool isHomeTeam,
                                                int inning) {
  using enum INNING_END_EMOTION_TYPE;
  int lead = isHomeTeam ? homeScore - awayScore : awayScore - homeScore;
  bool gaveUpRuns = inningScore > 0, wasBehind = lead + inningScore < 0;
  if (lead > 0 && inning >= kRegulationInnings)
    return gaveUpRuns ? ON_FINAL_WIN_LOSE_POINT : ON_FINAL_WIN_LOSE_POINT_ZERO;
  if (wasBehind && gaveUpRuns) return ON_LOSE_LOSE_POINT;
  if (wasBehind) return lead >= -2 ? ON_LOSE_SMALL_LEAD_LOSE_POINT_ZERO : ON_LOSE_BIG_LEAD_LOSE_POINT_ZERO;
  if (!gaveUpRuns) return ON_WIN_LOSE_POINT_ZERO;
  if (inningScore > 2) return ON_WIN_LOSE_POINT_BIG;
  if (lead <= 0) return ON_WIN_LOSE_POINT_SMALL_LEAD_CHANGE;
  return lead > 2 ? ON_WIN_LOSE_POINT_SMALL_BIG_LEAD : ON_WIN_LOSE_POINT_SMALL_SMALL_LEAD;
}

PitcherGesture GetPSOMotionType(INNING_END_EMOTION_TYPE emotionType, int homeScore, int awayScore, bool isHomeTeam) {
  using enum INNING_END_EMOTION_TYPE;
  bool isBehind = isHomeTeam ? homeScore < awayScore : awayScore < homeScore;
  if (isBehind) return {kGesture, 1};
  if (emotionType == None || emotionType > ON_WIN_LOSE_POINT_BIG) return {};
  return {kGesture, emotionType <= ON_WIN_LOSE_POINT_SMALL_BIG_LEAD ? PickOne({1, 2}) : 1};
}

PitcherEndMotion GetPSOEndMotionType(INNING_END_EMOTION_TYPE emotionType) {
  auto [motion, isSpecial] = Choose(emotionType, {{3, 4, 5}, {3}, {6, 7}});
  if (isSpecial) return {E_DEF_ANIMATOR_TRIGGER::Max, 0, E_PARAMETER_DEFENDER::tSituationP, kGesture, motion};
  return {motion ? E_DEF_ANIMATOR_TRIGGER::SituationEnd : E_DEF_ANIMATOR_TRIGGER::Max, motion,
          E_PARAMETER_DEFENDER::TOTAL};
}

EndMotion GetDEndMotionType(INNING_END_EMOTION_TYPE emotionType) {
  return {E_DEF_ANIMATOR_TRIGGER::SituationEnd, Choose(emotionType, {{5, 6, 7}, {5}, {8, 9}}).motion};
}

EndMotion Get1BEndMotionType(INNING_END_EMOTION_TYPE emotionType) {
  return {E_DEF_ANIMATOR_TRIGGER::SituationEnd, Choose(emotionType, {{2, 3, 4}, {2}, {3, 4}}).motion};
}

}  // namespace Match::Utility
