#pragma once

#include "devtools/frame/Inspector.h"
#include "devtools/playermodel/PlayerViewer.h"
#include "match/actors/tables/ScaleDataTBL.h"

/// Edits builds, the proportions of players' bodies: moves and scales the bones of the viewer's model, and saves those
/// that differ from the bare skeleton.
class ScaleTool : public Component, public Inspected {
 public:
  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  /// Takes over the viewer's model, with the build of its player; called after each change of the model.
  void Take(const Ref<PlayerViewer>& owner);
  void SetScaleData(int nScaleData);
  void SetScaleData(const ScaleData& build);

  /// Lets the developer change the chosen bone without its children, until `EndEdit`.
  void SetEditObject();
  void EndEdit();
  /// Removes the mark that the chosen bone was changed without its children.
  void ResetSolo() { soloBones.erase(bone.name()); }
  /// Copies the scale of the chosen bone to the one in `mirror`, such as from the left arm to the right.
  void SetReverseScale();
  void SaveTmp();
  void LoadTmp();

  /// Saves the build in the tool's own folder; false if the name cannot be that of a file.
  bool Export(const std::string& szFileName);
  /// Saves the build in place of the chosen one of the game.
  bool SaveTable();
  void LoadCustomScaleData();

  /// Remembers the pose, to which `Rest` returns; does nothing while a motion is playing.
  void SetOrig();
  /// Stops the motion and returns the bones to the pose before it.
  void Rest();

 protected:
  void OnLateUpdate() override;

 private:
  struct ScaleToolData {
    Vec3 vPos, vScale;
    Quat rotation;
  };

  Ref<Object> BoneOf(const std::string& name) const;
  void ChangeAlone(Object& bone, const std::function<void()>& change);
  void DressFor(int scaleID);
  bool IsSolo(const std::string& szName) const { return soloBones.contains(szName); }
  /// The names of the bones that differ from the bare skeleton.
  std::vector<std::string> GetChangeBipedList() const;
  /// The build as a file: the number of changed bones, and a row for each.
  std::string BuildText();

  Ref<PlayerViewer> viewer;
  std::map<std::string, ScaleToolData> hashDefault;
  std::set<std::string> soloBones;
  /// The bone that is being changed alone, and its children, which are detached until `EndEdit`.
  Ref<Object> goTarget;
  std::vector<Ref<Object>> listChild;
  std::vector<ScaleData::Bone> listTmpSave;
  std::vector<ScaleData> customData;
  /// The pose of each bone before the motion began.
  std::map<std::string, ScaleToolData> hashOrig;

  Choice build, custom, bone, mirror, clipboard;
  Vec3 position{0}, scale{1};
  std::string fileName;
  Remark outcome;
};
