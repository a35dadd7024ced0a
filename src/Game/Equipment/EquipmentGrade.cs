namespace Wickward.Game;

public enum EquipmentGrade { A, S }
