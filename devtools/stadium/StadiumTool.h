#pragma once

#include "devtools/frame/Inspector.h"
#include "devtools/frame/ToolPark.h"
#include "devtools/stadium/ColorSets.h"

/// Edits the colours that the stadiums' parts take by day, at sunset and at night, and writes the stadium tables.
class StadiumTool : public Component, public Inspected {
 public:
  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  /// Shows the chosen stadium at the chosen quality, with what has been edited so far.
  void SetStadium();
  /// Keeps the colours that are shown.
  void AcceptColor();
  /// Gives its colours to every part with its material.
  void SetAllColor(const BlendColor& color);
  /// Back to the colours of the table.
  void SetDefaltColor();

  // The shown stadium's colours, in a file of their own.
  void ColorSave();
  void ColorLoad();
  /// Both stadium tables, into a new folder among the exports.
  void Export();
  /// The colour table, where the game loads it.
  void SaveTable();

  /// The export gives every quality the colours of this one.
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
  /// One for each stadium and quality, in the order of the stadium table.
  std::vector<StadiumColor> hashColor;

  Choice stadium, entry;
  /// First the one that matches are played at.
  GameSetting::GrapicQuality quality = GameSetting::gQuality;
  CameraType camera = CameraType::Batter_View_01;
  /// From day at 0 to night at 2.
  float time = 0;
  BlendColor edited;
  Remark outcome;
};
