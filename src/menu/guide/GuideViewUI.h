#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"
#include "user/guide/GuideData.h"

class Button;
class GameObjectPool;
class Grid;
class Label;
class Picture;
class Sprite;
struct StringGuideData;

/// The guide: pages that explain the current screen. Until the user has read them to the end once, they cannot be
/// closed.
class GuideViewUI : public UIBase {
 public:
  static constexpr int kNoSeasonKey = -1;

  /// True if the current screen has a guide for this user. The main menu has one only for new users, and the club
  /// search only for users without a club.
  static bool IsOffered();
  static void Open();
  static void Close();
  /// The season's pages are not sub-scenes, so the season tells the guide which one is shown.
  static void SetSeasonKey(int subScene) { subSeasonKey = subScene; }

  /// Opens a popup now, or once the guide that is shown has been read.
  static void ThenOpen(Callback<> popup);
  /// Called once, when the next guide has ended.
  static inline Callback<> endEff;

  void Describe(Fields& f) override;
  bool Shuts() override;

  int guideCount() const { return Count(lstGuideData); }

 protected:
  /// The window may change its size while a page is shown.
  void OnUpdate() override { PlaceHighlight(); }

 private:
  void Apply();
  void SetCurrInfo(int index);
  void ApplyGuideInfo(const StringGuideData& page);
  void ApplyActiveMessageUI(bool isUp);
  void PlaceHighlight();
  bool isRead() const;
  void Finish();
  void SetShutsUI();
  void OnClose();

  void Turn(int pages);
  void OnClickNext() { Turn(1); }
  void OnClickWhole() { Turn(1); }
  void OnClickPrev() { Turn(-1); }

  static inline Ref<GuideViewUI> viewUI;
  static inline int subSeasonKey = kNoSeasonKey;

  Ref<Object> go_UpMessage, go_DownMessage;
  Ref<Label> label_UpGuide, label_DownGuide;
  Ref<Picture> texture_UpGuide, texture_DownGuide;
  /// `sprite_Veil` darkens the screen behind a page without a highlight; the highlight has its own veil, with a hole.
  Ref<Sprite> sprite_Highlight, sprite_Veil;
  Ref<Grid> grid_Circle;
  Ref<GameObjectPool> goPool_Circle;
  Ref<Button> button_Prev, button_Whole, button_Next;

  std::vector<Ref<Sprite>> lstCircle;
  std::vector<Ptr<const StringGuideData>> lstGuideData;
  GuideData guideSceneData;
  int currIndex = -1;
};
