#pragma once

#include "ui/screens/UIBase.h"

class ClipPlayer;
class Label;

/// Reveals the user's new record mission in the current mode: a reel with the names of all record missions comes to
/// rest on it.
class EffectVersusRecordMission : public UIBase {
 public:
  static void Open();
  static void Close();
  static bool isActiveEff();

  void Describe(Fields& f) override;

 private:
  /// The index in group A of the label at which the reel stops.
  static constexpr int kStop = 5;

  void SetMissionNameInfo(int type);
  void OnUpdate() override;

  Ref<ClipPlayer> anim;
  /// The names on the reel, which runs through group B and then into group A.
  std::vector<Ref<Label>> lstSlotNameGroupA, lstSlotNameGroupB;
};
