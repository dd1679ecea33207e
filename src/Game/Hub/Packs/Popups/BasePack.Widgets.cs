namespace master;

public abstract partial class BasePack
{
    /// <summary>The widgets of one product.</summary>
    public class GroupPack
    {
        public Label txtPrice = null!;
        public Label? txtOldPrice;
        public Button buyButton = null!;
        public Label? txtXValue;
        public SceneObject? objXValue;
        public Label? txtSaleValue;
        public SceneObject? objSaleValue;
        public SceneObject? objVip, objRemoveAds, objRemoveAdsFull;
        public ListResUI gifts = null!;
    }

    /// <summary>A line of the description and its container.</summary>
    public class GroupDesPack
    {
        public Label txtDes = null!;
        public SceneObject holdDes = null!;
    }
}
