#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "cards/myplayer/MyPlayerBasicPartsDataTBL.h"
#include "match/actors/SpecialMotion.h"
#include "ui/screens/UIBase.h"

class SceneCamera;
class Texture;
struct MyPlayerCameraData;
struct TeamUniformData;

namespace Match {
class Player;
}

/// The tabs of the screen on which the user designs a player.
GAME_ENUM(MyPlayerTabType, int, BASIC, POSITION, COSTUME)

/// Shows `MyPlayerManager::myplayer` as a 3D model, with his looks and motions, before a camera of its own.
/// `MyPlayer3DPicture` puts the camera's picture on a screen.
class MyPlayer3DModelUI : public UIBase {
 public:
  using MOTIONTYPE = SpecialMotion::MOTIONTYPE;
  NESTED_ENUM(SceneType, int, NONE, MANUFACTURE, GROW, MAX)

  void Describe(Fields& f) override;

  /// Builds the model at the first call; later calls only update the uniform, the card and the scene type.
  void Initialize(int uniformID, SceneType type);
  /// The user turns the player by dragging a finger from this object.
  void SetInputArea(const Ref<Object>& area) { inputArea = area; }
  bool IsShownBy(const Object& area) const { return inputArea.get() == &area; }
  void SetCamTargetTexture(const Ptr<Texture>& texture);
  /// Moves the camera to where it starts, and forgets which finger turns the player and which motion was shown last.
  void ResetValue();
  void StopAnimation();

  // The player's looks.
  /// Shows the whole player, without bat or glove.
  void ApplyModel(const MyPlayerBase& card);
  /// Shows the player with the equipment of a pitcher or a batter, and leaves the camera where it is.
  void ApplyModel_Grow(const MyPlayerBase& card);
  /// Shows the player after `value` was chosen for `type`; what else the user has chosen comes from
  /// `MyPlayerManager::myplayer`. For `HEIGHT`, `value` is not the height but the id of a build (`FORM_ID`), since each
  /// height has builds of its own.
  void ChangeModel(MyCostumeType type, int value);
  void ChangeTeam(int uniformID);
  /// Gives the player the equipment of a pitcher or a batter.
  void SetEquipItem(int position);
  void SetEquipHandByTab(MyPlayerTabType tab);

  // The camera, and the player's motions.
  void SetAnimationByTab(MyPlayerTabType tab);
  void Apply3DPosRot(MyCostumeType kind, int height);
  void SetCameraPos(Vec3 pos, float fov);
  /// Moves the camera when the list of choices for `type` opens or closes: to the part of the player that the list is
  /// about, or back. The player turns accordingly. Calls `setBlockCollider` with false at the end.
  void MoveCam(MyCostumeType type, int height, bool isOpenList);
  /// Shows a motion that is already loaded.
  void SetAnimator(const std::string& path, MOTIONTYPE motionType);

  /// Called with false when the camera has arrived: the screen, which has blocked all touches, can accept them again.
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
  /// The finger that turns the player; -1 for none.
  int fingerID = -1;
  /// The motion that was shown last: the number of its form (a delivery or a stance), and the position that the player
  /// had then.
  int selectFormSub = -1, selectPoisition = -1;
};
