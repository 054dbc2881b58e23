#include "net/Refuse.h"
#include "team/growth/GrowthAnswers.h"
#include "team/growth/awakening/PlayerAwakeningUI.h"
#include "team/growth/effects/EffectPlayerAwakening.h"
#include "team/growth/messages/GrowthMessages.h"
#include "ui/boxes/MessageUI.h"

using namespace Net;

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE_EXP) {
  constexpr int kPricesDiffer = 10;
  constexpr StringId kCharged{926356}, kRefused{926344};
  constexpr StringId kNoSuchPlayer{926357}, kLowRank{926358}, kAwakened{926359}, kFull{926360}, kBadMaterial{926361},
      kBadNumber{926362};
  int64_t price = 0, curExp = 0;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_EXP(in, price, curExp);
  if (result.server() == kPricesDiffer) return GrowthAnswers::SyncPricesAndGoBack(scene);
  if (!result.isOK()) {
    return Refuse(result, {{1, kNoSuchPlayer},
                           {2, kLowRank},
                           {3, kAwakened},
                           {4, kFull},
                           {5, kBadMaterial},
                           {6, kBadNumber},
                           {kAnyOther, kRefused}});
  }
  if (!PlayerAwakeningUI::main) return;
  PlayerAwakeningUI::main->Refresh_ChargeExp(price, curExp);
  MessageUI::Active(kCharged);
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE) {
  constexpr StringId kNoSuchPlayer{926346}, kLowRank{926347}, kAwakened{926348}, kNotFull{926349}, kBadManager{926350},
      kBadCoach{926351}, kStaffNotPaid{926352}, kNotNow{926353}, kRefused{926337};
  CardChange change;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE(in, change);
  if (!result.isOK()) {
    return Refuse(result, {{1, kNoSuchPlayer},
                           {2, kLowRank},
                           {3, kAwakened},
                           {4, kNotFull},
                           {5, kBadManager},
                           {6, kBadCoach},
                           {7, kStaffNotPaid},
                           {8, kNotNow},
                           {kAnyOther, kRefused}});
  }
  Ref<PlayerAwakeningUI> tab = PlayerAwakeningUI::main;
  if (!tab) return;
  if (change) EffectPlayerAwakening::Open(change.prevPlayer, change.curPlayer);
  tab->Init();
}
