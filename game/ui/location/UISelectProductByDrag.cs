namespace Leaflock.Game;

/// <summary>Lets a piece of furniture be dragged out of the inventory.</summary>
public class UISelectProductByDrag : SelectItemByDrag<ProductSO>;
