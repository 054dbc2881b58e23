#pragma once

#include "social/club/User.h"
#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;
class Label;
class Sprite;
class Toggle;

/// Gives a member another rank.
class ClubMemberAuthBoxUI : public UIBase {
 public:
  /// One of the four ranks, the highest first.
  struct AuthSelectUI {
    void Describe(Fields& f);

    Ref<Sprite> sprite_Icon;
    Ref<Label> label_Name, label_Count;
    Ref<Toggle> toggle;
  };

  static Ref<ClubMemberAuthBoxUI> Open(const Ptr<Club::User>& user);
  static void Close();
  /// Whether the user can give that rank to the member.
  static bool MayChoose(ClubMemberLevel level, const Club::User& user);

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnClickItem();
  void OnOK();
  void OnClose() { Close(); }

 private:
  void Apply(const Ptr<Club::User>& newUser);
  void Explain();
  void Send();

  std::vector<AuthSelectUI> item_AuthSelect;
  Ref<Label> label_Text;
  Ref<ClubBoxBaseFrameUI> uiBoxFrame;
  Ptr<Club::User> user;
  ClubMemberLevel selectedAuthLevel = ClubMemberLevel::None;
};
