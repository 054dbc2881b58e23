#pragma once

/// Lets a layout draw the label on its object with coarser or finer glyphs, see `Label::density`.
class UILabelDensity : public Component {
 public:
  void Describe(Fields& f) override;

  bool Density = false;
  float DensityValue = 0.5f;

 private:
  void OnCreate() override;
};
