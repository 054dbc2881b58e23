#pragma once

// The four standard frames of popups, such as `SmallBoxBaseFrameRC`. A popup's layout only has a component like
// `SmallBoxBaseFrameUI`, which loads the frame and puts it behind the popup's own content.

class Label;
class Picture;
class Sprite;

/// A border with a title and a close button.
class BaseFrameRC : public Component {
 public:
  void Describe(Fields& f) override;
  virtual void OnClose() { onClose.Raise(object()); }

  Event onClose;
  Ref<Label> label_Title;
};

class SmallBoxBaseFrameRC : public BaseFrameRC {};
class MiddleBoxBaseFrameRC : public BaseFrameRC {};

class BoxBaseFrameRC : public BaseFrameRC {
 public:
  void Describe(Fields& f) override;
  void OnClose() override;
  void SetBg(bool isActive);

 private:
  Ref<Sprite> sprite_Bg, sprite_BgAlpha;
};

class PopupBoxBaseFrameRC : public BaseFrameRC {
 public:
  void Describe(Fields& f) override;
  void OnClose() override;
  void SetBg(bool isActive);
  void SetBgTexture(std::string_view name);

 private:
  Ref<Picture> texture_Bg;
};

/// The base class of the components that load a frame when the popup is created.
class BaseFrameUI : public Component {
 public:
  void Describe(Fields& f) override;

  Ref<Label> Title() const;
  void SetTitleString(const Text& title);
  /// Shown when the frame is loaded, and by `RefreshTitleString`.
  void SetTitleStringID(StringId stringID) { titleStringID = stringID; }
  void RefreshTitleString();

  Event closeEvent;

 protected:
  void Load(std::string_view path);

  Ref<BaseFrameRC> baseFrameRC;

 private:
  StringId titleStringID;
};

class SmallBoxBaseFrameUI : public BaseFrameUI {
  void OnCreate() override { Load("BoxUI/SmallBoxBaseFrameRC"); }
};

class MiddleBoxBaseFrameUI : public BaseFrameUI {
  void OnCreate() override { Load("BoxUI/MiddleBoxBaseFrameRC"); }
};

class BoxBaseFrameUI : public BaseFrameUI {
 public:
  void SetBg(bool isActive);

 private:
  void OnCreate() override { Load("BoxUI/BoxBaseFrameRC"); }
};

class PopupBoxBaseFrameUI : public BaseFrameUI {
 public:
  void SetBg(bool isActive);
  void SetBgTexture(std::string_view name);

 private:
  void OnCreate() override;
};
