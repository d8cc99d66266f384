namespace Leaflock.Game;

/// <summary>The remote switches. Their names are the keys under which values are stored.</summary>
public enum ConfigKey
{
    EventsEnabled = 0,
    EventsOptions = 1,
    AB_targets_click = 2,
    AB_ads_money = 3,
    AB_find_task = 4,
    AB_furniture_target = 5,
    AB_time_increase = 6,
    AB_furniture_move = 7,
    AB_Price_up = 8,
    AB_ads_booster = 9,
    AB_Furniture_fix = 10,
    AB_console = 11,
}
