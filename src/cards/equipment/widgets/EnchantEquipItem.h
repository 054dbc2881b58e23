#pragma once

class Sprite;

/// The icon of one piece of equipment, on the colour of its grade.
class EnchantEquipItem : public Component {
 public:
  void Describe(Fields& f) override;
  void SettingEquipIcon(std::string_view spName, int grade);

 private:
  Ref<Sprite> gradeDisplay, gradeColor;
};
