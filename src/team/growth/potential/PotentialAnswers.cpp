/*
 * Takes the server's answers about a card's potential and passes them on to the potential tab.
 * Each handler reads the packet into a result and a card. Opening, changing and redrawing lead to
 * ShowDeal and differ in the kind of deal, while a refusal there ends in a message. Growing and
 * expanding tell the tab in either case, and an answer without a card closes the growing panel.
 */
#include "net/Refuse.h"
#include "team/growth/GrowthAnswers.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/potential/PlayerPotentialUI.h"
#include "ui/bars/MainTopUI.h"

using namespace GrowthAnswers;
using namespace Net;
using Deal = PlayerPotentialUI::Deal;

namespace {

constexpr StringId kNotUnlocked{926615}, kNotChanged{926616}, kNotGrown{926617};
constexpr StringId kNoSuchCard{926629}, kStillLocked{926630}, kNotPaid{926631}, kGradeFixed{926632};

// Nothing is played if the tab isn't there or the answer has brought no card.
void ShowDeal(const Ref<TeamManageScene>& scene, const Ptr<PlayerBase>& card, Deal deal) {
  if (auto tab = TabOf<PlayerPotentialUI>(scene); tab && card) tab->Play_PotentialOpenOrChange(card, deal);
}

}  // namespace

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE_POTENTIAL_OPEN) {
  Ptr<PlayerBase> card;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN(in, card);
  result.isOK() ? ShowDeal(scene, card, Deal::Open) : Refuse(result, {{kAnyOther, kNotUnlocked}});
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE_POTENTIAL_CHANGE) {
  using enum GProtocol::PotentialRefusal;
  Ptr<PlayerBase> card;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_CHANGE(in, card);
  if (result.isOK()) {
    // Brings the top bar up to date before the deal starts, not after its second of waiting.
    MainTopUI::RefreshMyMoney();
    return ShowDeal(scene, card, Deal::Change);
  }
  // Both NotPaid codes share one text, and a code that isn't listed falls to kAnyOther.
  Refuse(result, {{NoSuchCard, kNoSuchCard},
                  {WrongState, kStillLocked},
                  {NotPaid, kNotPaid},
                  {NotPaid2, kNotPaid},
                  {NotOffered, kGradeFixed},
                  {kAnyOther, kNotChanged}});
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE_POTENTIAL_REFRESH) {
  Ptr<PlayerBase> card;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_REFRESH(in, card);
  result.isOK() ? ShowDeal(scene, card, Deal::RePotential) : Refuse(result, {{kAnyOther, kNotChanged}});
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE_POTENTIAL_GROWUP) {
  Ptr<PlayerBase> card;
  bool success = false;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP(in, card, success);
  // There is no return here: the tab must hear of a refusal too, or the panel would go on waiting
  // for its step.
  if (!result.isOK()) Refuse(result, {{kAnyOther, kNotGrown}});
  MainTopUI::RefreshMyMoney();
  MainTopUI::RefreshPotentialItem();
  if (auto tab = TabOf<PlayerPotentialUI>(scene)) card ? tab->PlayGrowUpEffect(card, success) : tab->CloseGrowUpUI();
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE_POTENTIAL_EXPAND) {
  Ptr<PlayerBase> card;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_EXPAND(in, card);
  if (!result.isOK()) Refuse(result, {{kAnyOther, kNotUnlocked}});
  if (auto tab = TabOf<PlayerPotentialUI>(scene)) card ? tab->ExpendPotentialEffect(card) : tab->CloseGrowUpUI();
}
