#include "team/recruit/guard/MacroBlocker.h"

#include "app/frame/AccountManagers.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "engine/ui/Input.h"

ACCOUNT(MacroBlocker)

using enum GameCommonData;

void MacroBlocker::OnCheck() {
  const Touch* finger = FindIf(Input::touches(), [](const Touch& touch) { return touch.phase == TouchPhase::Began; });
  if (finger && isActive && !isMacro) Check(finger->position);
}

void MacroBlocker::Check(Vec2 position) {
  bool isKnown = mainData.Hit(position);
  if (!isKnown && Count(mainData.spots) < GameCommonTBL::GetData(Auction_MacroListCapacity)) mainData.Push({position});
  subData.Hit(position);
  if (window.isExpire() && mainData.inputCount >= GameCommonTBL::GetData(Auction_MacroLimitClickCount)) CloseWindow();
  isMacro = std::max(mainData.equalsCount, subData.equalsCount) >= GameCommonTBL::GetData(Auction_MacroCount);
}

void MacroBlocker::CloseWindow() {
  auto top = std::ranges::max_element(mainData.spots, {}, &Spot::equalsCount);
  if (top != mainData.spots.end()) subData.Push(*top);
  mainData = {};
  window.Active(GameCommonTBL::GetData(Auction_MacroExpireTime));
}

void MacroBlocker::OnReset() {
  isMacro = false;
  subData = {};
  mainData = {};
  window.Active(GameCommonTBL::GetData(Auction_MacroExpireTime));
}

bool MacroBlocker::MacroInfo::Hit(Vec2 position) {
  ++inputCount;
  Spot* spot = FindIf(spots, [&](const Spot& it) { return it.position == position; });
  if (spot) equalsCount = std::max(equalsCount, ++spot->equalsCount);
  return spot != nullptr;
}

void MacroBlocker::MacroInfo::Push(const Spot& spot) {
  spots.push_back(spot);
  equalsCount = std::max(equalsCount, spot.equalsCount);
}
