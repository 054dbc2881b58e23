/*
 * Places the batter's aim on the screen and draws the bat, contact box and power badge around it.
 * The object's own position is the aim: Refresh sets it from the zone's middle plus the stick's
 * offset, and aim() converts it back to match coordinates. A new pitch calls Reposition first,
 * because Refresh builds on the home point stored there.
 */
#include "match/presentation/controls/batting/MatchBatterPointUI.h"

#include "match/computer/AIPlayerFunction.h"
#include "match/core/GameManager.h"
#include "match/core/GameUtil.h"
#include "match/core/Team.h"
#include "match/presentation/controls/PitchCall.h"
#include "ui/screens/UIUtil.h"

namespace GameUtil = Match::GameUtil;

COMPONENT(MatchBatterPointUI)

void MatchBatterPointUI::Describe(Fields& f) { FIELDS(object_Bat, sprite_ContactBox, sprite_PowerPoints); }

bool MatchBatterPointUI::IsShownIn(StateType state) const {
  using enum StateType;
  const Match::GameInfo& info = gameMgr().gameInfo;
  if (state == TurnEnd) return isActive();
  if (gameMgr().isAutoTracking() || info.swing.isBuntReady) return false;
  // After the pitch the aim stays up only if the user swung and the call was a ball or a strike.
  if (state == ThrowEnd) return IsBallOrStrike(info.hitResult) && info.swing.isSwing;
  return IsBetween(state, PitchAndSteal, Throw) && info.hitResult != Match::HitResult::Balls;
}

void MatchBatterPointUI::OnEnter(StateType state) {
  constexpr float kFaint = 0.5f;
  SetActive(state);
  // During the pitch the box is faint, so that it does not hide the ball.
  UIUtil::SetAlpha(sprite_ContactBox, state < StateType::ThrowStart ? 1 : kFaint);
  if (state != StateType::PitchAndSteal) return;
  Reposition();
  Refresh({0, 0});
  RefreshPowerPoint();
}

void MatchBatterPointUI::Reposition() {
  home = GameUtil::GetStrikeZoneSize().center();
  RefreshContactBox();
}

void MatchBatterPointUI::Refresh(Vec2 delta) {
  constexpr float kHeightOfLevelSwing = 0.82f;
  object().SetPosition({home + delta, 0});
  // The object must be moved first, since aim() reads its position. Aiming at 0.82 keeps the bat
  // level; at 1.82 the tilt is 2 * atan(0.5), about 53 degrees. A left-hander's bat is mirrored,
  // so the same aim gives about 127.
  float tilt = glm::degrees(2 * std::atan((aim().y - kHeightOfLevelSwing) / 2));
  object_Bat->SetLocalAngles({0, 0, gameMgr().attackTeam->curBatter()->isLeftHand ? 180 - tilt : tilt});
}

Vec2 MatchBatterPointUI::aim() const { return GameUtil::UIWorldToWorld(object().position()); }

void MatchBatterPointUI::RefreshPowerPoint() {
  static constexpr std::array kBounds{60.f, 80.f, 100.f, 130.f};
  float power = gameMgr().attackTeam->curBatter()->playerStatus->GetStatus(Match::PlayerStatusType::B_Power);
  // Finds the first bound that is not below the power: 60 gives badge 0, 75 and 80 give 1, and
  // anything above 130 gives 4.
  auto badge = std::ranges::lower_bound(kBounds, power) - kBounds.begin();
  for (int i = 0; i < Count(sprite_PowerPoints); ++i) sprite_PowerPoints[i]->SetActive(i == badge);
}

void MatchBatterPointUI::RefreshContactBox() {
  const Match::GameManager& match = gameMgr();
  UIUtil::SetActive(sprite_ContactBox, !match.isHomerun());
  float contact = AIPlayerFunction::ContactAgainst(*match.defenseTeam->pitcher(), *match.attackTeam->curBatter());
  // Half the box's size reaches from its middle to a corner. Subtracting the two converted corners
  // leaves only the extent on the screen, and abs keeps it positive whichever way the axes run.
  Vec3 corner = Vec3(1, 1, 0) * AIPlayerFunction::ContactBoxSize(contact) / 2.f;
  sprite_ContactBox->SetSize(
      glm::round(glm::abs(GameUtil::WorldToUIWorld(corner) - GameUtil::WorldToUIWorld(-corner))));
}
