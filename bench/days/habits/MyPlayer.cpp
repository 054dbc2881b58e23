#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/MyPlayerMessages.h"
#include "crafting/myplayer/growth/GrowthStep.h"
#include "crafting/myplayer/tables/ChargeFormTBL.h"
#include "crafting/myplayer/tables/MyPlayerCostumePartsDataTBL.h"
#include "crafting/myplayer/tables/MyPlayerPositionFormDataTBL.h"
#include "team/roster/RosterMessages.h"

using namespace Net::GProtocol;

namespace {

constexpr int kSlot = 1, kRoster = 1;

Ptr<MyPlayerBase> Own() { return CardManager::Inst().FindCardSlot_MyPlayer(kSlot); }

/// On his first evening every fan makes himself, as a pitcher.
void Make(Fan& fan) {
  constexpr int kRightHanded = 1, kOverhand = 101;
  MyPlayerBase he;
  he.slotNo = kSlot;
  he.SetPlayerName("Myself");
  he.SetPlayerTeam(fan.peers.user.teamNo);
  he.playerData().backNO = 1;
  he.SetPlayerPositionOption(1);
  he.SetPlayerHand(kRightHanded);
  he.SetHandType(kOverhand);
  he.SetPlayerMotionPath(kOverhand);
  he.costumeDataValue.SettingValue(MyCostumeType::FACE, MyPlayerCostumePartsDataTBL::GetDataIndex(1, 0)->subSectionUID);
  int style = MyPlayerPositionFormDataTBL::GetDefaultConvertFromID(he.position, kOverhand);
  Fan::Must(OnSend_R_MYPLAYERCARD_CREATE(he, ChargeFormTBL::DefaultFormUID(he.position, style), 0, 0));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_MYPLAYERCARD_CREATE);
  Fan::Must(OnRecv_A_MYPLAYERCARD_CREATE(in));
}

/// The cheapest step again and again.
void Grow(Fan& fan) {
  while (true) {
    std::vector<GrowthStep> steps = GrowthStep::OfPlayer(*Own());
    std::erase_if(steps, [](const GrowthStep& step) { return step.needPoint < 1; });
    auto step = std::ranges::min_element(steps, {}, &GrowthStep::needPoint);
    if (step == steps.end() || step->needPoint > Own()->playPoint) return;
    const PlayerBase& card = *Own()->playerBase;
    Fan::Must(OnSend_R_MYPLAYERCARD_GROWTHSTAT(card.uniqueID, ToInt(card.mainPosition()), ToInt(step->stat),
                                               step->grown, step->needPoint));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_MYPLAYERCARD_GROWTHSTAT);
    Fan::Must(OnRecv_A_MYPLAYERCARD_GROWTHSTAT(in));
  }
}

/// As the last of the rotation, whoever else would be better.
void Start(Fan& fan) {
  constexpr int kLastStarter = 4;
  const PlayerBase& card = *Own()->playerBase;
  const auto* place = FindIf(fan.peers.user.lineup, [](const StandIn::LineupPlace& each) {
    return each.rosterNo == kRoster && each.position == ToInt(PlayerPosition::SP) && each.index == kLastStarter;
  });
  if (card.IsIncludeToRoster(kRoster)) return;
  Fan::Must(OnSend_R_TEAMCARD_SWAPINVEN(kRoster, {place->uniqueID}, {card.uniqueID, 0, true}));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_SWAPINVEN);
  BadgeBonus before;
  Fan::Must(OnRecv_A_TEAMCARD_SWAPINVEN(in, before));
}

void CareForHisOwn(Fan& fan) {
  if (!Own()) Make(fan);
  Grow(fan);
  Start(fan);
}

const Habit kMyPlayer(Habit::Grow, &CareForHisOwn);

}  // namespace
