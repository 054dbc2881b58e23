#pragma once

#include "ui/screens/UIBase.h"

class CenterOnChild;
class Sprite;

/// The cards on the club's main screen, through which the user can swipe: the club, who is online, and who wants to
/// join.
class ClubMyInfoListUI : public UIBase {
 public:
  /// One of the cards.
  class IMenu : public UIBase {
   public:
    virtual bool IsShow() const { return true; }
    virtual void Apply() = 0;
  };

  void Describe(Fields& f) override;
  void Init() override;
  /// Updates all cards; the one in view stays there.
  void Apply();

  Callback<> onClickSetup;

 private:
  void OnCenter();

  std::vector<Ref<IMenu>> list_Menus;
  std::vector<Ref<Sprite>> marks;
  Ref<CenterOnChild> pages;
};
