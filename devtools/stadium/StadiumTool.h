#pragma once

#include "devtools/frame/Inspector.h"
#include "devtools/frame/ToolPark.h"
#include "devtools/stadium/ColorSets.h"

/// Edits the colours of the stadiums' parts by day, at sunset and at night, and writes the tables of the stadiums.
class StadiumTool : public Component, public Inspected {
 public:
  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  /// Shows the chosen stadium at the chosen quality, with the colours that were edited so far.
  void SetStadium();
  /// Keeps the colours that are shown now.
  void AcceptColor();
  /// Gives these colours to every part that has the same material.
  void SetAllColor(const BlendColor& color);
  /// Restores the colours of the table.
  void SetDefaltColor();

  // Save and load the colours of this stadium in a file of their own.
  void ColorSave();
  void ColorLoad();
  /// Writes both tables of the stadiums into a new folder among the exports.
  void Export();
  /// Writes the table of colours to where the game loads it.
  void SaveTable();

  /// If true, `Export` uses the colours of `overrideColorOption` for every quality.
  bool useOverrideColorOption = false;
  GameSetting::GrapicQuality overrideColorOption = GameSetting::GrapicQuality::High;

 protected:
  void OnCreate() override;

 private:
  void LoadStadiumPrefab();
  void Load(const StadiumColor& set);
  StadiumColor& shownSet();
  std::string ColorSetPath();
  std::string TableText();
  void ShowEntry();

  ToolPark park;
  /// The colours for each stadium and quality, in the order of the stadium table.
  std::vector<StadiumColor> hashColor;

  Choice stadium, entry;
  /// The quality that is shown; at first the one that matches use.
  GameSetting::GrapicQuality quality = GameSetting::gQuality;
  CameraType camera = CameraType::Batter_View_01;
  /// The time of day: 0 is day, 1 is sunset, and 2 is night.
  float time = 0;
  BlendColor edited;
  Remark outcome;
};
