#pragma once

#include "modes/versus/widgets/ClassBarUI.h"
#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

struct VersusInfo;

/// Shown while the server looks for an opponent. Once the server has been asked, only its answers close the box.
class VersusMatchWaitingBoxUI : public UIBase {
 public:
  /// Opens the box for the current mode. `dgSendPacket` is called after a few seconds, unless the user cancels first.
  static Ref<VersusMatchWaitingBoxUI> Open(Callback<> dgSendPacket);
  static void Close();

  void Describe(Fields& f) override;
  bool Shuts() override;

  /// Called if the user cancels after the server has been asked.
  Callback<> onCancelEvent;

 private:
  /// The user's class, their points within it, and the class that they are heading for.
  struct VersusClassInfoUI {
    void Apply(const VersusInfo& info) const;

    RankGradeIconUI uiLeftGradeIcon, uiRightGradeIcon;
    Ref<Label> label_RightClassTitle, label_PromotionTitle;
    Ref<ClassBarUI> go_RankingPointGroup;
    Ref<Object> go_PromotionGroup;
    RECORD_FIELDS(uiLeftGradeIcon, uiRightGradeIcon, label_RightClassTitle, label_PromotionTitle, go_RankingPointGroup,
                  go_PromotionGroup)
  };

  void Apply(const VersusInfo& info);
  void OnUpdate() override;
  void OnDisable() override;
  void OnClose();
  void OnClick_MatchCancel();

  Ref<Label> label_ModeType, label_Record, label_SelectRoster, label_SelectPlayType;
  VersusClassInfoUI uiClassInfo;
  /// The seconds until the server is asked.
  std::optional<float> delayTimer;
  Callback<> onSendPacket;
};
