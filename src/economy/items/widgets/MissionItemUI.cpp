/*
 * Fills one row of a mission list: texts, progress, rewards, lock and the button that suits the
 * state. `Apply` stores the callback, and `OnBtnClick` plays a sound and then calls it.
 */
#include "economy/items/widgets/MissionItemUI.h"

#include "app/sound/AppSound.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/MissionItem", MissionItemUI)

void MissionItemUI::Describe(Fields& f) {
  FIELDS(label_title, label_desc, label_reward, label_complete, progress, go_Lock, itemUI, button);
  METHOD(OnBtnClick);
}

void MissionItemUI::Apply(const MissionRow& row, Callback<> onClick) {
  action = std::move(onClick);
  UIUtil::SetLabel(label_title, row.title);
  UIUtil::SetLabel(label_desc, row.desc);
  // Rounds down and stops at 100: 1 of 3 gives 33, and 5 of 4 gives 100. A goal of 0 gives 0
  // instead of a division by zero.
  int percent = row.goal > 0 ? std::min(row.count * 100 / row.goal, 100) : 0;
  UIUtil::SetLabel(label_complete, row.progress.empty() ? Format("{0}%", percent) : row.progress);
  UIUtil::SetProgressBar(progress, percent / 100.f);
  ShowRewards(row.rewards);
  UIUtil::SetActive(go_Lock, row.isLocked);

  // Such a mission shows the Reward button in place of the Doing one.
  bool isClosed = row.state == MissionState::Doing && !row.isLink;
  for (int state = 0; const Ref<Object>& each : button)
    UIUtil::SetActive(each, MissionState(state++) == (isClosed ? MissionState::Reward : row.state));
  // Set on every call, so that a row which was closed before gets a working button again.
  UIUtil::SetButtonEnable(At(button, MissionState::Reward), !isClosed);
}

void MissionItemUI::ShowRewards(const std::vector<ItemUnit>& rewards) {
  std::vector<std::string> names;
  for (const ItemUnit& reward : rewards) names.push_back(Manage::Utility::GetItemName(reward));
  UIUtil::SetLabel(label_reward, Join(names, " / "));
  for (int index = 0; const Ref<Unit::ItemUnitUI>& cell : itemUI) {
    // Cells without a reward are hidden: with one reward and two cells, the second disappears.
    UIUtil::SetActive(cell, HasIndex(rewards, index));
    if (HasIndex(rewards, index)) {
      cell->SetToolTip(&ItemToolTip::Inst());
      // The cell gets a count of 0; the real count only goes into the text of `label_reward`.
      cell->Apply({rewards[index].itemID, 0}, false);
    }
    ++index;
  }
}

void MissionItemUI::OnBtnClick() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  action();
}
