#include "net/Refuse.h"
#include "team/growth/GrowthAnswers.h"
#include "team/growth/awakening/PlayerAwakeningUI.h"
#include "team/growth/effects/EffectPlayerAwakening.h"
#include "team/growth/messages/GrowthMessages.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

using namespace Net;

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE_EXP) {
  using enum GProtocol::AwakeExpRefusal;
  constexpr StringId kCharged{926356}, kRefused{926344};
  constexpr StringId kNoSuchPlayer{926357}, kLowRank{926358}, kAwakened{926359}, kFull{926360}, kBadMaterial{926361},
      kBadNumber{926362};
  int64_t price = 0, curExp = 0;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE_EXP(in, price, curExp);
  if (result == PricesDiffer) return GrowthAnswers::SyncPricesAndGoBack(scene);
  if (!result.isOK()) {
    return Refuse(result, {{NoSuchPlayer, kNoSuchPlayer},
                           {LowRank, kLowRank},
                           {Awakened, kAwakened},
                           {Full, kFull},
                           {BadMaterial, kBadMaterial},
                           {BadNumber, kBadNumber},
                           {kAnyOther, kRefused}});
  }
  if (!PlayerAwakeningUI::main) return;
  PlayerAwakeningUI::main->Refresh_ChargeExp(price, curExp);
  MessageUI::Active(kCharged);
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_AWAKE) {
  using enum GProtocol::AwakeRefusal;
  constexpr StringId kNoSuchPlayer{926346}, kLowRank{926347}, kAwakened{926348}, kNotFull{926349}, kBadManager{926350},
      kBadCoach{926351}, kStaffNotPaid{926352}, kNotNow{926353}, kRefused{926337};
  CardChange change;
  Result result = GProtocol::OnRecv_A_TEAMCARD_AWAKE(in, change);
  if (!result.isOK()) {
    return Refuse(result, {{NoSuchPlayer, kNoSuchPlayer},
                           {LowRank, kLowRank},
                           {Awakened, kAwakened},
                           {NotFull, kNotFull},
                           {BadManager, kBadManager},
                           {BadCoach, kBadCoach},
                           {NotPaid, kStaffNotPaid},
                           {NotNow, kNotNow},
                           {kAnyOther, kRefused}});
  }
  MainTopUI::RefreshMyMoney();
  Ref<PlayerAwakeningUI> tab = PlayerAwakeningUI::main;
  if (!tab) return;
  if (change) EffectPlayerAwakening::Open(change.prevPlayer, change.curPlayer);
  tab->Init();
}
