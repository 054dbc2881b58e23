/*
 * Shows the holders of the awards as cards, one to a slot. `ApplyCardInfo` goes through the slots,
 * and each looks up its own `awardType` in the season's award list, so the slots do not depend on
 * each other or on their order.
 */
#include "modes/season/awards/screens/GoldenGloveCardInfoUI.h"

#include "cards/PlayerBase.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/awards/AwardUtility.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Awards/GloveSlot", AwardSlotUI)
TEMPLATE("Season/Awards/GloveField", GoldenGloveCardInfoUI)

void AwardSlotUI::Describe(Fields& f) { FIELDS(awardType, cardItem, label_Position, myTeamMark); }

void AwardSlotUI::Apply() {
  using namespace Season::Utility;
  const Season::PlayerAwardInfo* award = SeasonManager::Inst().leaders.playerAwardMgr.GetPlayerAwardInfo(awardType);
  Ptr<PlayerBase> holder = award ? GetPlayerBase(award->record.get()) : nullptr;
  object().SetActive(static_cast<bool>(holder));
  // Covers both an award without an entry and an entry without a card. Below this line `award`
  // cannot be null, because the holder was found through it.
  if (!holder) return;
  cardItem->Apply(holder);
  UIUtil::SetLabel(label_Position, Manage::Utility::GetPositionNameENG(GetAwardPosition(awardType)));
  myTeamMark->SetActive(award->teamID() == SeasonManager::Inst().userTeamID());
}

void GoldenGloveCardInfoUI::Describe(Fields& f) { FIELD(awardSlots); }

void GoldenGloveCardInfoUI::ApplyCardInfo() {
  for (const auto& slot : awardSlots) slot->Apply();
}
