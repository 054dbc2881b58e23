/*
 * Declares a title bar and the plain data that describes it. A caller can fill a TitleInfo and
 * apply it in one go, or set the main title and the subtitle separately. The private structs
 * mirror that data with the widgets that show it, each under a root that can be hidden as a whole.
 */
#pragma once

#include "team/widgets/TeamInfoUI.h"
#include "ui/look/UIColor.h"

/// The title bar of a screen about a match. Its subtitle is either two texts or the two users.
class MatchTopTitleUI : public UIBase {
 public:
  struct MainInfo {
    // There is no separate flag, so an empty title hides the main title.
    bool active() const { return !title.empty(); }

    std::string title;
    std::optional<UIColor> color;
  };
  struct NormalInfo {
    // Off by default, so an info that nobody has filled in hides the subtitle.
    bool active = false;
    std::string leftInfo, rightInfo;
  };
  // Built by position in the source file, so reordering these members would mix up the arguments
  // there.
  struct MatchInfo {
    bool active = false;
    std::string awayName;
    int awayFlag = 0;
    std::string homeName;
    int homeFlag = 0;
  };
  struct TitleInfo {
    MainInfo mainInfo;
    NormalInfo normalInfo;
    MatchInfo matchInfo;
  };

  void Describe(Fields& f) override { FIELDS(mainTitle, normalSubTitle, matchSubTitle); }
  void ApplyTitle(const TitleInfo& info);
  void ApplyMainTitle(const MainInfo& info);
  // The braces make a single MainInfo argument, so this calls the overload above and not itself.
  void ApplyMainTitle(std::string title, std::optional<UIColor> color) { ApplyMainTitle({std::move(title), color}); }
  // Each of these hides the other kind of subtitle.
  void ApplySubTitle(const NormalInfo& info);
  void ApplySubTitle(const MatchInfo& info);
  void ApplySubTitle(std::string left, std::string right);
  void ApplySubTitle(std::string awayName, int awayFlag, std::string homeName, int homeFlag);

 private:
  struct MainTitle {
    Ref<Object> root;
    Ref<Label> label_Title;
    Ref<Sprite> sprite_Color;
    RECORD_FIELDS(root, label_Title, sprite_Color)
  } mainTitle;
  struct NormalSubTitle {
    Ref<Object> root;
    Ref<Label> label_left, label_right;
    RECORD_FIELDS(root, label_left, label_right)
  } normalSubTitle;
  struct MatchSubTitle {
    Ref<Object> root;
    Ref<Unit::TeamInfoUI> awayTeam, homeTeam;
    RECORD_FIELDS(root, awayTeam, homeTeam)
  } matchSubTitle;
};
