#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;
class ProgressBar;

/// Covers the loading of a match with a picture, a tip and the progress.
class LoadingImageUI : public UIBase {
 public:
  static inline Ref<LoadingImageUI> main;

  static void Open();
  /// From 0 to 1.
  static void Doing(float progress);
  static void Close();

  void Describe(Fields& f) override;
  bool Shuts() override { return true; }

 private:
  Ref<Picture> loadingImage;
  Ref<ProgressBar> loadingProgress;
  Ref<Label> labelTip, labelPercent;
};
