#pragma once

class Sprite;

/// The icon of one piece of equipment, on the colour of its grade.
// Partial: only what the login, the main menu and the card screens need.
class EnchantEquipItem : public Component {
 public:
  void Describe(Fields& f) override;
  void SettingEquipIcon(std::string_view spName, int grade);

 private:
  Ref<Sprite> gradeDisplay, gradeColor;
};
