/*
 * Turns the chosen type and filter into a grid of cards. A new filter or entry is drawn at once
 * from the tables, whereas a new type goes out through `onSelectType` and is drawn when the scene
 * calls `Apply` on the server's answer. `Apply` sets the toggles and the combo box first, then
 * stores the filtered cards in `legends`, from which `Fill` draws each cell by its index.
 */
#include "crafting/legend/list/LegendMainSceneUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendUtility.h"
#include "crafting/widgets/CraftCardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WrapContent.h"
#include "ui/lists/ScrollFilterUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/LegendMainSceneUI", LegendMainSceneUI)

using namespace Manage::Utility;
using Legend::CardState;
using Legend::CType;
using Legend::FilterType;

namespace {

constexpr StringId kMaterialsReady{823707}, kReadyToCollect{823708}, kCrafted{823709};

// Joins the table's row with the user's card and materials. If either is not known, the row has
// just the player and a progress of 1, without status, timer or notice.
CraftCardRow RowOf(const LegendPlayerTBLData& legend) {
  const LegendManager& manager = LegendManager::Inst();
  const Legend::CardInfo* card = manager.FindCard(legend.legendUID);
  const Legend::MaterialInfo* material = manager.FindMaterial(legend.legendUID);
  CraftCardRow row{.playerID = legend.playerID, .progress = 1};
  if (!card || !material) return row;
  row.hasNotice = CheckLegendMaterialRegist(legend.legendUID);
  row.isComplete = card->cardState == CardState::Complete || card->cardState == CardState::FinalComplete;
  if (card->cardState == CardState::None) {
    int there = material->GetRegisterCount(), total = material->GetTotalMaterialCount();
    // With 3 of 8 materials there, the progress is 0.375 and the text says 37, because the integer
    // division drops the rest. Multiplying by 100 has to come first; 3 / 8 alone would give 0.
    row.progress = float(there) / float(total);
    row.status = GetStringFormat(kMaterialsReady, there * 100 / total);
  }
  if (card->cardState == CardState::Manufacture) row.timer = card->timer;
  if (row.isComplete) row.status = GetString(card->cardState == CardState::Complete ? kReadyToCollect : kCrafted);
  return row;
}

}  // namespace

LegendMainSceneUI::LegendMainSceneUI() : filter(FilterType::Release) {}

void LegendMainSceneUI::Describe(Fields& f) {
  FIELDS(uiTypeToggles, uiFilterToggles, uiComboBox, label_Entry, label_EmptyDesc, go_NoticeMark, scroll, grid);
  f("OnClick_LegendTab", this, [this] { SelectType(CType::Legend); });
  f("OnClick_NewCardTab", this, [this] { SelectType(CType::NewCard); });
  f("OnClick_ReleaseTab", this, [this] { SelectFilter(FilterType::Release); });
  f("OnClick_TeamTab", this, [this] { SelectFilter(FilterType::Team); });
  f("OnClick_PositionTab", this, [this] { SelectFilter(FilterType::Position); });
}

void LegendMainSceneUI::Init() { grid->onFill = {this, &LegendMainSceneUI::Fill}; }

void LegendMainSceneUI::Reset() { filter = LegendFilter(FilterType::Release); }

void LegendMainSceneUI::Apply() {
  ApplyToggles();
  ApplyEntries();
  // Scrolls to the top only if the list has changed, so that the user finds their place when they come back.
  auto listed = filter.Legends();
  if (std::exchange(legends, listed) != listed) scroll->ResetPosition();
  UIUtil::SetActive(label_EmptyDesc, legends.empty());
  grid->SetCount(Count(legends));
}

void LegendMainSceneUI::OnUpdate() {
  // A timer that runs out changes how a card looks but not which cards are listed, so the cells
  // are filled again without a full `Apply`.
  if (LegendManager::Inst().CompleteExpired()) grid->Refill();
}

void LegendMainSceneUI::SelectType(CType type) {
  if (LegendManager::Inst().IsSelectCardType(ToInt(type))) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Nothing is drawn here. The filter is reset before the request goes out, so that the answer is
  // shown from the first release on.
  Reset();
  onSelectType(type);
}

void LegendMainSceneUI::SelectFilter(FilterType type) {
  if (filter.type == type) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The old number is not carried over: 5 as a release has nothing to do with 5 as a club.
  filter = LegendFilter(type);
  Apply();
}

void LegendMainSceneUI::SelectEntry(int number) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Comes before the comparison, so that choosing the current entry again still closes the box.
  uiComboBox->OnCloseFilter();
  if (filter.number == number) return;
  filter.number = number;
  Apply();
}

void LegendMainSceneUI::ApplyToggles() {
  int type = LegendManager::Inst().selectCardType;
  for (int i = 0; i < Count(uiTypeToggles); ++i) uiTypeToggles[i]->SetQuietly(i == type);
  for (int i = 0; i < Count(uiFilterToggles); ++i) uiFilterToggles[i]->SetQuietly(i == ToInt(filter.type));
}

void LegendMainSceneUI::ApplyEntries() {
  std::vector<LegendFilter::Entry> entries = filter.Entries();
  uiComboBox->count = Count(entries);
  uiComboBox->Apply();
  for (int i = 0; i < Count(entries); ++i) {
    auto [number, name] = entries[i];
    bool isMarked = CheckLegendMaterialRegist(filter.type, number), isChosen = number == filter.number;
    Ref<Button> entry = uiComboBox->Get<Button>(i);
    entry->object().name = Format("Filter{0}", number);
    // This runs at each redraw. If an entry that is used again kept its old handler, one click
    // would select the old number as well as the new one.
    entry->onClick.Clear();
    entry->onClick.Add({this, [this, number] { SelectEntry(number); }});
    UIUtil::SetLabel(entry->object(), "label_Name", name);
    UIUtil::SetActive(entry->object().Find("sprite_Chosen"), isChosen);
    UIUtil::SetActive(entry->object().Find("go_NoticeMark"), isMarked);
    // The chosen entry also supplies the name and the mark that the page shows for the current
    // choice.
    if (!isChosen) continue;
    UIUtil::SetLabel(label_Entry, name);
    UIUtil::SetActive(go_NoticeMark, isMarked);
  }
}

void LegendMainSceneUI::Fill(Object& cell, int /*place*/, int index) {
  const LegendPlayerTBLData& legend = *At(legends, index);
  cell.name = Format("Entry{0}", index);
  // The id is copied into the callback, so a click does not depend on `legends` or the index,
  // which may have changed since the cell was filled.
  cell.Get<CraftCardUI>()->Apply(RowOf(legend), {this, [this, uid = legend.legendUID] { onClickLegendCard(uid); }});
}
