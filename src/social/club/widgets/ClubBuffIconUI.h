#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;
struct ClubBuffData;

namespace Unit {

/// The icon and the percentage of one club buff.
class ClubBuffIconUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ClubBuffData& data);

  Ptr<const ClubBuffData> clubBuffdata;

 private:
  Ref<Picture> texture_Icon;
  Ref<Label> label_Desc;
};

/// Marks the part of a layout that shows the club's buffs. No layout uses it at present.
class ClubBuffUI : public UIBase {};

}  // namespace Unit
