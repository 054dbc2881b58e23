#pragma once

/// Where an advert is offered.
GAME_ENUM(ADCategory, int, None = -1, DraftPack, Scout, Item, Hot, Coupon, Uniform, Charge, Mileage, SeasonPlayQuick,
          LiveBattle_Simulation, LiveBattle_Action, SkillChange, EnchantRestore, LegendManufacture,
          PrimeLegendManufacture, Attendance_7Days)
