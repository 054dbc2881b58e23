/*
 * Declares the nation step of team creation, whose parameterless toggle handlers all lead into
 * OnToggle with their own continent. Apply rebuilds the list for the continent kept in eContinent,
 * so coming back to the step keeps the continent but selects its first nation again.
 */
#pragma once

#include "league/tables/TeamCreateNationTBL.h"
#include "team/create/TeamCreateStepUI.h"

class GameObjectPool;
class Label;
class ScrollView;
class Sprite;
class Toggle;

/// The flags of one continent at a time; one of them is always chosen.
class TeamNationSelectSceneUI : public TeamCreateStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply() { SetState(eContinent); }

  Callback<> onnext;

 private:
  using Continent = TeamNationData::continent;

  void Proceed() override { onnext(); }
  void SetState(Continent continent);
  void OnSelectNation(int nationID);
  void OnToggle(Continent continent);
  void OnToggle_NA() { OnToggle(Continent::NA); }
  void OnToggle_SA() { OnToggle(Continent::SA); }
  void OnToggle_Asia() { OnToggle(Continent::ASIA); }
  void OnToggle_Europe() { OnToggle(Continent::EUROPE); }
  void OnToggle_Africa() { OnToggle(Continent::AFRICA); }
  void OnToggle_Oceania() { OnToggle(Continent::OCEANIA); }

  // One toggle for each continent, in the order of the enum values from 1 up.
  std::vector<Ref<Toggle>> toggle;
  Ref<GameObjectPool> pool;
  Ref<ScrollView> scroll;
  Ref<Label> label_select;
  Ref<Sprite> sprite_select;
  Continent eContinent = Continent::NA;
};
