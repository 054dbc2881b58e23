#pragma once

#include "devtools/frame/Inspector.h"
#include "devtools/playermodel/PlayerViewer.h"
#include "match/actors/tables/ScaleDataTBL.h"

/// Makes builds: moves and scales the bones of the viewer's model, and saves what differs from the bare skeleton.
class ScaleTool : public Component, public Inspected {
 public:
  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  /// After each new model; it shows his own build.
  void Take(const Ref<PlayerViewer>& owner);
  void SetScaleData(int nScaleData);
  void SetScaleData(const ScaleData& build);

  /// Until `EndEdit`, the chosen bone changes without its children.
  void SetEditObject();
  void EndEdit();
  /// The chosen bone no longer counts as one that was edited alone.
  void ResetSolo() { soloBones.erase(bone.name()); }
  /// Gives the mirror bone the scale of the chosen one.
  void SetReverseScale();
  void SaveTmp();
  void LoadTmp();

  /// To the tool's own folder; false for a name that is no plain file name.
  bool Export(const std::string& szFileName);
  /// Over the chosen build of the game.
  bool SaveTable();
  void LoadCustomScaleData();

  /// Keeps the pose for `Rest`, unless a motion runs already.
  void SetOrig();
  /// Stops the motion and puts the bones back.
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
  /// The bones that are not as in the bare skeleton.
  std::vector<std::string> GetChangeBipedList() const;
  /// Their count, and a row for each.
  std::string BuildText();

  Ref<PlayerViewer> viewer;
  std::map<std::string, ScaleToolData> hashDefault;
  std::set<std::string> soloBones;
  /// The bone of the running solo edit, and the children that it has let go.
  Ref<Object> goTarget;
  std::vector<Ref<Object>> listChild;
  std::vector<ScaleData::Bone> listTmpSave;
  std::vector<ScaleData> customData;
  /// The pose before a motion began.
  std::map<std::string, ScaleToolData> hashOrig;

  Choice build, custom, bone, mirror, clipboard;
  Vec3 position{0}, scale{1};
  std::string fileName;
  Remark outcome;
};
