#pragma once

class Object;

/// Keeps the feet of a person's model where they stand.
void PlantFeet(Object& model);
