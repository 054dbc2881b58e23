#pragma once

class BannerUI;
class Label;
struct CommonMainBannerData;
namespace Unit {
class SceneUnitUI;
}

/// The background, the title and the banners of a lobby.
class LobbyBaseFrameRC : public Component {
 public:
  /// Follows the banner's link, into the game or to the web.
  static void OnClickBanner(const CommonMainBannerData* data);

  void Describe(Fields& f) override;
  void Clear() { bannerUI = nullptr; }

  Ref<Label> Title;

 protected:
  void OnStart() override;

 private:
  Ref<BannerUI> bannerUI;
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};

/// Adds the lobby frame to its object, behind the object's other children.
class LobbyBaseFrameUI : public Component {
 public:
  void Describe(Fields& f) override;

  Ref<Label> Title() const { return BaseFrameRC ? BaseFrameRC->Title : nullptr; }
  void SetTitleString(const Text& title);
  void SetTitleStringID(StringId stringID) { titleStringID = stringID; }

 protected:
  void OnCreate() override;

 private:
  StringId titleStringID;
  Ref<LobbyBaseFrameRC> BaseFrameRC;
};
