#pragma once

#include "menu/tutorial/TutorialAction.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;
struct TutorialStepData;

/// Shows the steps of the running tutorial over the real screens, and turns a tap into the next step or action.
class TutorialUI : public UIBase {
 public:
  /// Opens the overlay in the current scene; each scene that the tutorial passes through calls this. With `bPlay` the
  /// overlay shows the step that is due.
  static Ref<TutorialUI> Open(bool bPlay);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  /// Asks whether to leave the tutorial.
  bool Shuts() override;

  /// Shows the step that is due, and ends the action in progress.
  void Play();
  /// Marks this step as done and shows the next one. After the last, the tutorial is complete.
  void OnNextStep(int index);
  /// Marks this step as done and hides it; the next one waits for `Play`.
  void Hide(int index);
  /// Replaces the text of the step that is shown.
  void SetText(const Text& text);

  std::vector<const TutorialStepData*> steps;
  Ptr<TutorialAction> action;

 protected:
  void OnUpdate() override;

 private:
  void Show(int index);
  void PlaceMarkers(const TutorialStepData& step);
  void OnNext();
  void Complete();

  Ref<Object> item, button_Whole, box, mark_Tap;
  Ref<Label> label_Desc;
  Ref<Picture> texture_Guide;
  Ref<Sprite> sprite_box;
  std::array<Ref<Object>, 2> sprite_icon;
  const TutorialStepData* shown = nullptr;
};
