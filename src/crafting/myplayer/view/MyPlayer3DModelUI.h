#pragma once

#include "crafting/myplayer/MyPlayerBase.h"
#include "crafting/myplayer/tables/MyPlayerBasicPartsDataTBL.h"
#include "match/actors/SpecialMotion.h"
#include "ui/screens/UIBase.h"

class SceneCamera;
class Texture;
struct MyPlayerCameraData;
struct TeamUniformData;

namespace Match {
class Player;
}

/// The tabs in which the user's own player is designed.
GAME_ENUM(MyPlayerTabType, int, BASIC, POSITION, COSTUME)

/// The studio in which the working card of `MyPlayerManager` stands: dressed by his costume, moving as his form says,
/// before a camera of his own. `MyPlayer3DPicture` puts it on a screen.
class MyPlayer3DModelUI : public UIBase {
 public:
  using MOTIONTYPE = SpecialMotion::MOTIONTYPE;
  NESTED_ENUM(SceneType, int, NONE, MANUFACTURE, GROW, MAX)

  void Describe(Fields& f) override;

  /// The model is built at the first call; later ones take over another uniform, card or purpose.
  void Initialize(int uniformID, SceneType type);
  /// A finger that goes down on this object turns him.
  void SetInputArea(const Ref<Object>& area) { inputArea = area; }
  bool IsShownBy(const Object& area) const { return inputArea.get() == &area; }
  void SetCamTargetTexture(const Ptr<Texture>& texture);
  /// Forgets the finger and the motion, and moves the camera back.
  void ResetValue();
  void StopAnimation();

  // Dressing.
  /// With empty hands, seen whole.
  void ApplyModel(const MyPlayerBase& card);
  /// In the gear of his trade, with the camera left where it is.
  void ApplyModel_Grow(const MyPlayerBase& card);
  /// Shows one choice; for a height, `value` is the build that goes with it. The rest comes from the working card.
  void ChangeModel(MyCostumeType type, int value);
  void ChangeTeam(int uniformID);
  /// In the gear of a pitcher or of a batter.
  void SetEquipItem(int position);
  void SetEquipHandByTab(MyPlayerTabType tab);

  // The camera, and what he does before it.
  void SetAnimationByTab(MyPlayerTabType tab);
  void Apply3DPosRot(MyCostumeType kind, int height);
  void SetCameraPos(Vec3 pos, float fov);
  /// Goes to what the list of `type` is about, or back when it closes, and turns him so that it shows; then calls
  /// `setBlockCollider` with false.
  void MoveCam(MyCostumeType type, int height, bool isOpenList);
  /// Shows a motion of the cache.
  void SetAnimator(const std::string& path, MOTIONTYPE motionType);

  /// The screen blocks its touches before it moves the camera, and gets them back when the camera has arrived.
  Callback<bool> setBlockCollider;
  Ref<SceneCamera> uiCamera;
  Ref<Object> goModel;
  Ptr<Match::Player> player;

 protected:
  void OnUpdate() override;

 private:
  MyPlayerBase& card() const;
  int Costume(MyCostumeType type) const { return card().costumeDataValue.GetValue(type); }

  void BuildModel();
  void LoadMotions();
  void LoadPlayer();

  void Dress(const MyPlayerBase& card);
  void EquipUniform(int formID);
  void SetEquipHand();
  void SetHandPart();
  void SetHeadEquip();
  void EquipBasicPart(MyPlayerBasicPartsData::TYPE type, int faceType);
  void ResetModelRotation();

  void SetDefaultMotion(const MyPlayerCameraData& row);
  void SetBoolParameter();
  Routine Travel(Vec3 pos, float fov, float yaw);
  void Unblock();

  SceneType sceneType = SceneType::MANUFACTURE;
  Ptr<const TeamUniformData> uniformData;
  Ref<Object> inputArea;
  /// The finger that turns him, or -1.
  int fingerID = -1;
  /// The motion shown last.
  int selectFormSub = -1, selectPoisition = -1;
};
