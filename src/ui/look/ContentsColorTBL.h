#pragma once

#include "app/tables/Table.h"
#include "ui/look/UIColor.h"

struct ContentsColorData {
  NESTED_ENUM(Color_Grade, int, SSS = 3001, SS, S, A, B, C, D)
  NESTED_ENUM(Color_PlayStyle, int, RED = 4001, BLUE, GREEN, YELLOW)
  NESTED_ENUM(Color_Signature, int, Eff01_Sign = 5001, Eff01_Edge, Eff01_Shadow, Eff02_Sign, Eff02_Edge, Eff02_Shadow,
              Eff03_Sign, Eff03_Edge, Eff03_Shadow)

  int uID = 0;
  std::string name;
  Color color;

  UIColor uiColor() const { return color; }
  std::string haxColor() const { return uiColor().ToString(); }
};

/// The colours and the effect of the signature on cards of one rank.
struct SignatureColorData {
  int rank = 0;
  ContentsColorData::Color_Signature color_Sign{}, color_Edge{}, color_Shadow{}, color_Effect{};
  std::string go_Eff_Name;
};

/// The interface's colours by id. An unknown id is logged and gives white.
class ContentsColorTBL : public KeyedTable<ContentsColorTBL, ContentsColorData, &ContentsColorData::uID> {
 public:
  static const ContentsColorData* GetData(int uID);
  static Color GetColor(int uID);
  static UIColor GetUIColor(int uID) { return GetColor(uID); }
  static std::string GetHaxColor(int uID);
  /// The text inside the colour's markup.
  static std::string GetString(int uID, const Text& text) { return GetUIColor(uID).ToString(text); }

  static Color GetColor_Grade(ContentsColorData::Color_Grade id) { return GetColor(ToInt(id)); }
  static Color GetColor_PlayStyle(ContentsColorData::Color_PlayStyle id) { return GetColor(ToInt(id)); }
  static Color GetColor_Signature(ContentsColorData::Color_Signature id) { return GetColor(ToInt(id)); }

 private:
  ContentsColorData ReadRow(const Row& row) override;
};
