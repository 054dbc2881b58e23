/*
 * Moves and scales the bones of a player's model and turns the result into the text of a build.
 * `Take` records the bare skeleton in `hashDefault`; `SetScaleData` lays a build over it, and
 * `BuildText` writes out the bones that differ from it. Two temporary states can lie across this:
 * children detached from `goTarget`, which `EndEdit` hangs back, and a pose kept by `SetOrig`,
 * which `Rest` restores. Both must end before a build is laid on or written, or the local values
 * would not be those of the resting skeleton.
 */
#include "devtools/playermodel/ScaleTool.h"

#include "app/tables/TableReader.h"
#include "cards/equipment/TeamUniformTBL.h"
#include "devtools/frame/Checkout.h"
#include "engine/anim/Animator.h"
#include "engine/scene/FieldList.h"
#include "engine/services/Files.h"
#include "engine/services/Resources.h"
#include "match/actors/PlayerParts.h"

namespace {

constexpr std::string_view kFolder = "TBL/DevScaleToolTBL";

// Compares the squared distance, so the limit is a distance of 0.00001: a shift of 0.001 gives
// 1e-6 and counts, while one of 0.000001 gives 1e-12 and passes as rounding.
bool Differs(Vec3 a, Vec3 b) { return glm::dot(a - b, a - b) >= 1e-10f; }

}  // namespace

void ScaleTool::Describe(Fields& f) {
  FIELDS(outcome, build, custom, bone, position, scale, mirror, clipboard, fileName);
  METHOD(SetEditObject);
  METHOD(EndEdit);
  METHOD(ResetSolo);
  METHOD(SaveTmp);
  METHOD(LoadTmp);
  METHOD(SetReverseScale);
  METHOD(LoadCustomScaleData);
  f("Export", this, [this] { outcome = {Export(fileName) ? "Saved." : "Not saved."}; });
  f("SaveTable", this, [this] { outcome = {SaveTable() ? "Saved." : "Not saved."}; });
}

// The build is taken off before the bones are recorded, because every later comparison and reset
// relies on `hashDefault` being the bare skeleton. `hashOrig` is dropped, not restored, as its
// pose was that of the model before. Copies made by `SaveTmp` stay.
void ScaleTool::Take(const Ref<PlayerViewer>& owner) {
  EndEdit();
  viewer = owner;
  PlayerParts& parts = *viewer->player->parts;
  parts.ResetScale();
  parts.LoadBiped();
  hashDefault.clear(), hashOrig.clear(), bone.names.clear(), build.names.clear();
  for (const auto& [name, one] : parts.hashBone) {
    hashDefault[name] = {one->localPosition, one->localScale, one->localRotation};
    bone.names.push_back(name);
  }
  mirror.names = bone.names;
  for (const auto& [id, data] : ScaleDataTBL::GetDicData()) build.names.push_back(std::to_string(id));
  ReadValue(std::to_string(viewer->partsData->nScaleUID), build);
  SetScaleData(viewer->partsData->nScaleUID);
}

Ref<Object> ScaleTool::BoneOf(const std::string& name) const { return viewer->player->parts->hashBone.Get(name); }

// `Rest` comes first: if a motion were still on, the next `Rest` would write the remembered
// position over the one set here.
void ScaleTool::OnEdited(std::string_view field) {
  Rest();
  if (field == "build") SetScaleData(ParseInt(build.name()));
  // Unlike a build of the game, one of these does not go through `DressFor`. `customData` and the
  // names in `custom` share their indices.
  if (field == "custom") SetScaleData(At(customData, custom.index));
  if (field == "bone") EndEdit();
  if (field == "position") BoneOf(bone.name())->localPosition = position;
  // The scale may not be 0: a bone without size could not give its children their own size back.
  if (field == "scale") BoneOf(bone.name())->localScale = glm::max(scale, Vec3(0.01f));
}

// Reads the fields back from the chosen bone, so that they also follow changes made by a motion, a
// paste or another build.
void ScaleTool::OnLateUpdate() {
  if (Ref<Object> chosen = viewer ? BoneOf(bone.name()) : nullptr)
    position = chosen->localPosition, scale = chosen->localScale;
}

// An id without data gives an empty build, which leaves the bare skeleton.
void ScaleTool::SetScaleData(int nScaleData) {
  const ScaleData* data = ScaleDataTBL::GetData(nScaleData);
  SetScaleData(data ? *data : ScaleData());
  DressFor(nScaleData);
}

// Dresses the model from a copy of the player's record that differs only in the build, so the
// record itself keeps its own `nScaleUID`. The equipment is shown again afterwards for the current
// role.
void ScaleTool::DressFor(int scaleID) {
  PlayerPartsData record = *viewer->partsData;
  record.nScaleUID = scaleID;
  PlayerParts& parts = *viewer->player->parts;
  parts.SetUniform(*viewer->uniformData, &record);
  parts.SetBackInfo(*viewer->uniformData, false);
  viewer->ShowEquipRole(viewer->currPosition);
}

void ScaleTool::SetScaleData(const ScaleData& data) {
  Rest();
  EndEdit();
  soloBones.clear();
  // A build lists only some bones, so all return to the bare skeleton first. If the last build
  // changed two bones and this one names just the second, the first would otherwise keep its old
  // size.
  for (const auto& [name, pose] : hashDefault)
    BoneOf(name)->localPosition = pose.vPos, BoneOf(name)->localScale = pose.vScale;
  for (const ScaleData::Bone& wanted : data.bones) {
    Ref<Object> one = BoneOf(wanted.szName);
    if (one) one->localPosition = wanted.localPos, one->localScale = wanted.localScale;
    if (one && wanted.bSolo) soloBones.insert(wanted.szName);
  }
}

// Hangs the children under the model itself, so that they no longer follow the bone. An earlier
// edit must end first, because `listChild` is overwritten here and its children would stay
// detached.
void ScaleTool::SetEditObject() {
  Rest();
  EndEdit();
  goTarget = BoneOf(bone.name());
  soloBones.insert(goTarget->name);
  listChild = goTarget->childList();
  for (const Ref<Object>& child : listChild) child->SetParentInPlace(viewer->model);
}

void ScaleTool::EndEdit() {
  // Emptying the list while taking it makes a second call do nothing, which lets other methods
  // call this without asking whether an edit is open.
  for (const Ref<Object>& child : std::exchange(listChild, {})) {
    if (child) child->SetParentInPlace(goTarget);
  }
  goTarget = {};
}

// Does in one step what `SetEditObject` and `EndEdit` do in two, without touching `goTarget` or
// `listChild`. The children are listed beforehand, since detaching them changes the bone's own
// list.
void ScaleTool::ChangeAlone(Object& one, const std::function<void()>& change) {
  std::vector<Ref<Object>> children = one.childList();
  for (const Ref<Object>& child : children) child->SetParentInPlace(viewer->model);
  change();
  for (const Ref<Object>& child : children) child->SetParentInPlace(one);
}

void ScaleTool::SetReverseScale() {
  if (goTarget) return void(outcome = {"편집 종료후 사용하세용!"});
  Rest();
  Ref<Object> other = BoneOf(mirror.name());
  auto copy = [&] { other->localScale = BoneOf(bone.name())->localScale; };
  // The other bone takes over the solo mark along with the scale; its position stays. If the
  // chosen bone is solo, the other one's children must keep their size too.
  if (IsSolo(bone.name())) {
    ChangeAlone(*other, copy);
    soloBones.insert(other->name);
  } else {
    copy();
    soloBones.erase(other->name);
  }
}

void ScaleTool::SaveTmp() {
  Rest();
  Ref<Object> one = BoneOf(bone.name());
  listTmpSave.push_back({one->name, one->localPosition, one->localScale, IsSolo(one->name)});
  // The label counts from 1 and the index from 0: the first copy is labelled 1 and chosen as index
  // 0, so `LoadTmp` pastes the newest copy unless another is chosen.
  clipboard.names.push_back(Format("{0} {1}", listTmpSave.size(), one->name));
  clipboard.index = Count(listTmpSave) - 1;
}

void ScaleTool::LoadTmp() {
  if (listTmpSave.empty()) return;
  Rest();
  EndEdit();
  // The copy goes back to the bone it was taken from, whichever bone is chosen now.
  const ScaleData::Bone& kept = listTmpSave[clipboard.index];
  Ref<Object> one = BoneOf(kept.szName);
  auto paste = [&] { one->localPosition = kept.localPos, one->localScale = kept.localScale; };
  kept.bSolo ? ChangeAlone(*one, paste) : paste();
}

// Starts with all bones and drops those that match the bare skeleton in both position and scale;
// rotation does not count.
std::vector<std::string> ScaleTool::GetChangeBipedList() const {
  std::vector<std::string> changed = bone.names;
  std::erase_if(changed, [&](const std::string& name) {
    const ScaleToolData& bare = hashDefault.at(name);
    return !Differs(BoneOf(name)->localPosition, bare.vPos) && !Differs(BoneOf(name)->localScale, bare.vScale);
  });
  return changed;
}

// Each row has eight cells: the name, three numbers for the position, three for the scale, and 1
// or 0 for solo. Two changed bones give the line "2" and two such rows.
std::string ScaleTool::BuildText() {
  Rest();
  EndEdit();
  std::vector<std::string> rows;
  for (const std::string& name : GetChangeBipedList()) {
    Vec3 place = BoneOf(name)->localPosition, size = BoneOf(name)->localScale;
    std::string& row = rows.emplace_back(name);
    for (float number : {place.x, place.y, place.z, size.x, size.y, size.z}) row += ", " + Checkout::NumberText(number);
    row += IsSolo(name) ? ", 1\n" : ", 0\n";
  }
  return Format("{0}\n{1}", rows.size(), Join(rows, ""));
}

bool ScaleTool::Export(const std::string& szFileName) {
  return Files::IsPlainName(szFileName) &&
         Checkout::SaveContent(Format("{0}/{1}.txt", kFolder, szFileName), BuildText());
}

bool ScaleTool::SaveTable() {
  // The count has no leading zero, so only a build of no bones starts with "0"; ten bones start
  // with "1". The game's table is read again only once the file is saved.
  std::string text = BuildText();
  // A build without any bones is not saved, because the game would refuse it.
  return !text.starts_with("0") && Checkout::SaveTable(build.name(), text) && ScaleDataTBL::Inst().Initialize();
}

void ScaleTool::LoadCustomScaleData() {
  custom = {};
  customData.clear();
  for (const std::string& file : Resources::BuiltIn().List(kFolder)) {
    std::string name = std::filesystem::path(file).stem();
    TableReader reader;
    std::optional<ScaleData> data = reader.Open(kFolder, name, false) ? ScaleDataTBL::ReadData(reader) : std::nullopt;
    // A file that cannot be read adds neither a name nor data, which keeps the two lists in step.
    if (!data) continue;
    custom.names.push_back(name);
    customData.push_back(std::move(*data));
  }
  outcome = {Format("{0} builds of your own", customData.size())};
}

// Detached children are hung back first, so that each pose is relative to the bone's real parent.
// If a pose is already kept, a motion is on, and the bones must not be recorded in the middle of
// it.
void ScaleTool::SetOrig() {
  EndEdit();
  if (!hashOrig.empty()) return;
  for (const auto& [name, one] : viewer->player->parts->hashBone)
    hashOrig[name] = {one->localPosition, one->localScale, one->localRotation};
}

// The controller is removed before the kept pose is written back. Only position and rotation are
// taken from that pose. Taking it empties `hashOrig`, which marks the motion as over and lets
// `SetOrig` record again.
void ScaleTool::Rest() {
  if (hashOrig.empty()) return;
  viewer->model->PoseBones();
  viewer->player->animator->SetController(nullptr);
  for (const auto& [name, pose] : std::exchange(hashOrig, {})) {
    BoneOf(name)->localPosition = pose.vPos;
    BoneOf(name)->localRotation = pose.rotation;
  }
}
