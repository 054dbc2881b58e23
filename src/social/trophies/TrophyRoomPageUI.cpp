/*
 * Fills one page of the trophy room from a stretch of the trophy table, and passes a tapped
 * trophy's id to the callback that came with the page.
 */
#include "social/trophies/TrophyRoomPageUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyRoomManager.h"
#include "user/trophies/TrophyTBL.h"

TEMPLATE("Mission/TrophyRoomItem", TrophyRoomItem)
TEMPLATE("Mission/TrophyRoomPageUI", TrophyRoomPageUI)

void TrophyRoomItem::Describe(Fields& f) {
  face.Describe(f);
  FIELD(label_Total);
  METHOD(OnClickItem);
}

void TrophyRoomItem::ApplyTrophy(const TrophyTBLData& row, Callback<int> onClick) {
  constexpr StringId kWonTimes{961054};
  UID = row.UID;
  onClickTrophyItem = std::move(onClick);
  face.Apply(UID);
  // Held gives zeros for a trophy the user lacks, so the count needs no null check.
  UIUtil::SetLabel(label_Total,
                   Manage::Utility::GetStringFormat(kWonTimes, TrophyRoomManager::Inst().Held(UID).totalCount));
}

void TrophyRoomItem::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickTrophyItem(UID);
}

void TrophyRoomPageUI::Apply(int firstIndex, const Callback<int>& onClick) {
  const std::vector<TrophyTBLData>& trophies = TrophyTBL::GetDataList();
  // The index moves on with each filled slot. With 23 trophies, a page starting at 20 fills three
  // slots, and the others are hidden because 23 is out of range.
  for (int index = firstIndex; const Ref<TrophyRoomItem>& item : lstTrophyItem) {
    item->SetActive(HasIndex(trophies, index));
    if (item->isActive()) item->ApplyTrophy(trophies[index++], onClick);
  }
}
