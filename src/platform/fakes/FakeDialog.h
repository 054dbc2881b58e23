#pragma once

class Label;
class Sprite;

/// The window of a fake outside service. It covers the game, whatever its scene, and looks unlike the game's own boxes.
class FakeDialog : public Component {
 public:
  struct Choice {
    Text caption;
    Callback<> action = {};
  };
  struct Content {
    std::string icon;
    Text service, title, message = {};
    /// A price, or a name, in large type.
    std::string figure = {};
    /// The back key picks the first one. The last one is the suggested one, and its button stands out.
    std::vector<Choice> choices;
  };

  /// The action that is chosen runs in the frame after the dialog has closed.
  static void Open(Content content);

  void Describe(Fields& f) override;

 private:
  void Choose(Callback<> action);

  Ref<Sprite> sprite_Icon;
  Ref<Label> label_Service, label_Title, label_Message, label_Figure;
  Ref<Object> choices, plainChoice, mainChoice;
};
