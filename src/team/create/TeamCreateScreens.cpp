#include "team/create/TeamCreateScreens.h"

#include "app/sound/AppSound.h"
#include "cards/tables/TeamGroupTBL.h"
#include "cards/tables/TeamListTBL.h"
#include "cards/utility/TeamUtility.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/Toggle.h"
#include "team/create/TeamCreateManager.h"
#include "team/create/TeamCreateNationTBL.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TeamCreateListItem)
TEMPLATE("TeamCreate/TeamSelectSceneUI_QSL", TeamSelectSceneUI_QSL)
TEMPLATE("TeamCreate/TeamNameSelectSceneUI", TeamNameSelectSceneUI)
TEMPLATE("TeamCreate/TeamNationSelectSceneUI", TeamNationSelectSceneUI)
TEMPLATE("TeamCreate/TeamCreateFinalSceneUI", TeamCreateFinalSceneUI)

using namespace Manage::Utility;

namespace {

/// One of a group of toggles, which writes its value into `chosen` when it is picked; the first starts picked.
Ref<Object> AddChoice(const Ref<Object>& source, const Ref<Object>& grid, int value, int& chosen) {
  Ref<Object> item = Instantiate(source, grid);
  item->name = Format("Choice_{0}", value);
  item->SetActive(true);
  Ref<Toggle> toggle = item->Get<Toggle>();
  if (chosen == 0) chosen = value;
  if (chosen == value) toggle->Set(true);
  toggle->onChange.Add([toggle, value, &chosen] {
    if (!toggle->value()) return;
    chosen = value;
    AppSound::PlayUISound(UIEffectSound::MenuSelect);
  });
  return item;
}

}  // namespace

void TeamCreateListItem::Describe(Fields& f) {
  FIELD(texture_team);
  FIELD(sprite_color);
  FIELD(label_teamName);
}

void TeamCreateListItem::Apply(int teamNo) {
  const TeamListData* team = TeamListTBL::GetDataFromTeamNO(teamNo);
  UIUtil::SetTexture(texture_team, GetTeamEmblemTexture(team ? team->teamLogo_Temp02 : ""));
  UIUtil::SetColor(sprite_color, GetTeamColor(teamNo));
  UIUtil::SetLabel(label_teamName, GetTeamName(teamNo, UnitEnum::Language::Korean, UnitEnum::Length::Full));
}

void TeamCreateStepUI::Describe(Fields& f) {
  FIELD(club);
  METHOD(OnNext);
}

bool TeamCreateStepUI::Shuts() {
  onback();
  return static_cast<bool>(onback);
}

void TeamCreateStepUI::Apply() {
  if (club) club->Apply(TeamCreateManager::Inst().teamNo);
}

void TeamCreateStepUI::OnNext() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Proceed();
}

void TeamSelectSceneUI_QSL::Describe(Fields& f) {
  TeamCreateStepUI::Describe(f);
  FIELD(grid);
  FIELD(itemTemplate);
}

void TeamSelectSceneUI_QSL::Init() {
  for (const TeamGroupData* team : TeamGroupTBL::GetListDataWithoutGroup()) {
    Ref<Object> item = AddChoice(itemTemplate, At(grid, team->teamLeague != 1), team->teamGroupNo, teamNo_);
    item->Get<TeamCreateListItem>()->Apply(team->teamGroupNo);
  }
}

void TeamNameSelectSceneUI::Describe(Fields& f) {
  TeamCreateStepUI::Describe(f);
  FIELD(input);
}

void TeamNameSelectSceneUI::Apply() {
  TeamCreateStepUI::Apply();
  input->SetFocus(input->value().empty());
}

void TeamNameSelectSceneUI::ReceiveNameCheck(StringId verdict, bool success) {
  if (success) return;
  MessageUI::Active(verdict);
  input->Set("");
  input->SetFocus(true);
}

void TeamNameSelectSceneUI::Proceed() { onTeamNameCheck(input->value()); }

void TeamNationSelectSceneUI::Describe(Fields& f) {
  TeamCreateStepUI::Describe(f);
  FIELD(grid);
  FIELD(itemTemplate);
}

void TeamNationSelectSceneUI::Init() {
  int& chosen = TeamCreateManager::Inst().nation = 0;
  for (const TeamNationData& nation : TeamCreateNationTBL::Rows()) {
    Ref<Object> item = AddChoice(itemTemplate, grid, nation.nationID, chosen);
    SetNationIcon(item->Find<Sprite>("Flag"), nation.nationID, false);
    UIUtil::SetLabel(item, "Name", nation.nationName);
  }
}

void TeamCreateFinalSceneUI::Describe(Fields& f) {
  TeamCreateStepUI::Describe(f);
  FIELD(label_UserName);
  FIELD(label_Nation);
  FIELD(label_League);
  FIELD(sprite_nation);
}

void TeamCreateFinalSceneUI::Apply() {
  TeamCreateStepUI::Apply();
  const TeamCreateManager& choice = TeamCreateManager::Inst();
  UIUtil::SetLabel(label_UserName, AsTyped(choice.teamName));
  SetNationIcon(sprite_nation, choice.nation, false);
  if (const auto* nation = TeamCreateNationTBL::Find(choice.nation)) UIUtil::SetLabel(label_Nation, nation->nationName);
  if (const auto* team = GetTeamGroupData(choice.teamNo))
    UIUtil::SetLabel(label_League, GetLeagueString(team->teamLeague));
}
