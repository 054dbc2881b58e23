#pragma once

class Label;
class Sprite;

/// A window of an outside service: in front of the whole game, whatever its scene, and unlike its own boxes.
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
    /// The first is also what the back key does; the last is the one suggested.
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
