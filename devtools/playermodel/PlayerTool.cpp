/*
 * Puts a chosen player on the turntable and passes changes of uniform, gear and motion to its
 * PlayerViewer. A change of player rebuilds the model, so LoadPlayer also hands the viewer to the
 * ScaleTool again. The lists for uniforms and parts are filled from the tables, and a chosen index
 * is turned back into an id by its place in the list. OnCreate fills the uniform list before it
 * selects an entry, and opens the inspector last.
 */
#include "cards/equipment/TeamUniformTBL.h"
#include "cards/resources/CardAdjust.h"
#include "cards/tables/PlayerDefinePartsItemTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "devtools/frame/Tool.h"
#include "devtools/playermodel/ScaleTool.h"
#include "devtools/playermodel/Turntable.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Picture.h"
#include "league/tables/TeamListTBL.h"
#include "match/actors/PlayerParts.h"
#include "ui/screens/UIUtil.h"

namespace {

using enum E_PLAYER_POSITION;

/// Shows any player in any uniform and equipment, plays his motions, and contains the tool that edits the builds of
/// bodies.
class PlayerTool : public Component, public Inspected {
 public:
  void Describe(Fields& f) override {
    FIELDS(about, playerID, uniform, teamType, teamYear, isHome, slot, part, displaySetEffect, bUseSpecial,
           szUseMotion);
    // These three change only the gear on show; the entries for batting, pitching and catching
    // below change the motion as well.
    f("AtkEquip", this, [this] { viewer().ShowEquipRole(ePP_BATTER); });
    f("DefEquip", this, [this] { viewer().ShowEquipRole(ePP_P); });
    f("CatcherEquip", this, [this] { viewer().ShowEquipRole(ePP_C); });
    METHOD(SetTeamData);
    f("ResetView", this, [this] { table->ResetView(); });
    // The set effects are worked out from the parts that are worn, so they are set again after a
    // part is added.
    f("EquipParts", this, [this] { viewer().ChangeParts(chosenPart()), ActiveSetItemEff(); });
    f("DeleteParts", this, [this] { viewer().DeleteParts(chosenPart()); });
    f("Bat right", this, [this] { SetAnimation(ePP_BATTER, false); });
    f("Bat left", this, [this] { SetAnimation(ePP_BATTER, true); });
    f("Pitch right", this, [this] { SetAnimation(ePP_P, false); });
    f("Pitch left", this, [this] { SetAnimation(ePP_P, true); });
    f("Catch", this, [this] { SetAnimation(ePP_C, false); });
    f("Stop", this, [this] { scaleTool->Rest(); });
    f("ResetParts", this, [this] { viewer().ResetParts(); });
  }

  void OnEdited(std::string_view field) override {
    if (field == "playerID") LoadPlayer();
    // The names were added in the order of the table's rows, so the index fits both.
    if (field == "uniform") SetTeam(TeamUniformTBL::Rows()[uniform.index].nTeamID);
    if (field == "slot") ListParts();
    if (field == "displaySetEffect") ActiveSetItemEff();
  }

 private:
  PlayerViewer& viewer() { return *table->viewer; }

  void OnCreate() override {
    GameSetting::gQuality = GameSetting::GrapicQuality::High;
    table = Turntable::Open(object());
    scaleTool = object().Add<ScaleTool>();
    table->onMove = {scaleTool.get(), &ScaleTool::EndEdit};
    texPhoto = Instantiate(UIResc("Tools/Photo").GetObject(), object())->GetInChildren<Picture>();
    for (const TeamUniformData& row : TeamUniformTBL::Rows())
      uniform.names.push_back(Format("{0} {1}", row.nTeamID, row.szTeamName));
    // Puts on the uniform that the viewer already wears, in order to select its entry in the list.
    SetTeam(viewer().uniformData->nTeamID);
    playerID = viewer().player->playerID();
    LoadPlayer();
    ListParts();
    Ref<Inspector> inspector = Inspector::Open(object());
    inspector->Add("player", this);
    inspector->Add("build", scaleTool);
  }

  void LoadPlayer() {
    // Keeps the uniform that is worn now, whichever team the new player belongs to.
    viewer().Initialize(playerID, viewer().uniformData->nTeamID);
    const PlayerData* data = PlayerTBL::Find(playerID);
    if (data) {
      about = {Format("Name : {0}\nTeam : {1}\nPlayerPartID : {2}", data->name(), data->teamNo, data->partsID)};
    } else {
      // The viewer shows a player without a row too, with default parts; id 0 is reported as a
      // custom character.
      about = {playerID == 0 ? "PlayerID : Custom Character" : "PlayerID : not found PlayerID"};
    }
    UIUtil::SetTexture(texPhoto, nullptr);
    Card::CardAdjust().SetPlayerPhoto(texPhoto, UnitEnum::Size::Large, playerID);
    // Must follow Initialize, which destroys the old model and builds another.
    scaleTool->Take(table->viewer);
    // Initialize chooses gear by the player's own role; the tool starts with the batter's gear for
    // pitchers too.
    viewer().ShowEquipRole(ePP_BATTER);
  }

  void SetTeam(int uniformID) {
    viewer().SetUniform(uniformID);
    // The viewer's pointer leads into the table's rows, so the difference is the row number. For
    // an unknown id the viewer keeps its uniform, and the index stays with what is shown.
    uniform.index = static_cast<int>(viewer().uniformData - TeamUniformTBL::Rows().data());
  }

  void SetTeamData() {
    // Club 1 in year 9 is team 1 + 9 * 100 = 901. If there is no such team, the uniform stays.
    const TeamListData* team = TeamListTBL::Find(teamType + teamYear * 100);
    if (team) SetTeam(isHome ? team->homeUniform() : team->awayUniform());
  }

  void ListParts() {
    // Also sets the choice back to the first entry, since an old index could lie beyond the end of
    // the new list.
    part = {};
    partIDs.clear();
    for (const PartsItemData& row : PlayerDefinePartsItemTBL::Rows()) {
      if (row.eType != slot) continue;
      part.names.push_back(row.szName);
      partIDs.push_back(row.nPartsID);
    }
  }

  // Gives -1 if the slot has no parts, so that the empty list is not indexed.
  int chosenPart() const { return partIDs.empty() ? -1 : partIDs[part.index]; }

  void ActiveSetItemEff() { viewer().ShowSetEffects(displaySetEffect); }

  void SetAnimation(E_PLAYER_POSITION role, bool isLeft) {
    scaleTool->SetOrig();
    // A typed motion is a path below the folder of special motions, and the viewer applies it only
    // to pitchers and batters.
    viewer().Play(role, isLeft, bUseSpecial ? viewer().OwnMotion(role, isLeft) : szUseMotion);
  }

  Ref<Turntable> table;
  Ref<ScaleTool> scaleTool;
  Remark about;
  int playerID = 0;
  Ref<Picture> texPhoto;
  Choice uniform, part;
  /// The season and the club whose team is shown: a team's id is its year times 100, plus the number of its club.
  int teamType = 1, teamYear = 9;
  bool isHome = true;
  PlayerEquipParts slot = PlayerEquipParts::head;
  // The ids of the entries in part, in the same order; both lists must grow together.
  std::vector<int> partIDs;
  bool displaySetEffect = false;
  /// If true, shows the player's own motion, else the one that is typed in, like "B_1/B00000002".
  bool bUseSpecial = true;
  std::string szUseMotion;
};

}  // namespace

INSPECT_ENUM(PlayerEquipParts)
TOOL("player", PlayerTool, "any player's gear, uniform and motions, and the builds of the skeleton")
