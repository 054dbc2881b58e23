#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
namespace Capsule {
struct CapsuleData;
}

/// One kind of prize, and how many capsules of it are left.
class CapsuleListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Capsule::CapsuleData& data);

 private:
  Ref<Sprite> sprite_Icon, texture_IconEff;
  Ref<Object> sprite_SoldOut;
  Ref<Label> label_Name, label_Count;
};

/// The prizes in the capsule machine, and how long this machine stays.
class CapsuleListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  void SetTime();

  std::vector<Ref<CapsuleListItem>> rows;
  Ref<Label> label_Time;
};
