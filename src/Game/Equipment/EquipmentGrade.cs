namespace Wickward.Game;

/// <summary>Grades of equipment, from plain to good. Merging uses up the plain ones first.</summary>
public enum EquipmentGrade { A, S }
