#pragma once

#include "engine/scene/Fields.h"

class DrawList;

/// A component that shows something in its object's box.
class Widget : public Component {
 public:
  void Describe(Fields& f) override;

  Color color;
  /// Within a panel, widgets are drawn by depth, and those of equal depth in the order of the tree. 0 stands for the
  /// depth of the nearest widget further up the tree.
  int depth = 0;

  // `width` and `height` bring the layout up to date first.
  float width() const;
  float height() const;
  void SetWidth(float units);
  void SetHeight(float units);
  void SetSize(Vec2 units);
  /// Gives the widget the size of what it shows.
  void MakePixelPerfect();

  /// The size of what it shows when it may be `maxWidth` wide (infinite: no limit).
  virtual Vec2 NaturalSize(float /*maxWidth*/) { return Vec2(0); }
  virtual void Draw(DrawList&) {}
};
